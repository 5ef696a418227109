/*
 * Turns a link into a check result: protected links need a PIN, a missing link needs none.
 */
import { isLinkProtected } from '@/navigation/isLinkProtected'
import type { ConditionResult } from './runWithParentalCheck'

export const conditionLinkProtected = (link?: string): ConditionResult => {
  if (!link) return { checkRequired: false }
  const isProtected = isLinkProtected(link)
  return { checkRequired: isProtected, data: { type: 'link', isAdult: isProtected } }
}
