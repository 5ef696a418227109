import { useEffect } from 'react'
import { isLinkProtected } from '@/navigation/isLinkProtected'
import { sessionStore } from './sessionStore'

/** An unprotected page opens with the household's own age limit. */
export const useResetAgeRestrictions = (link: string): void => {
  const isProtected = isLinkProtected(link)
  useEffect(() => {
    if (!isProtected) sessionStore.resetAgeRestriction()
  }, [isProtected])
}
