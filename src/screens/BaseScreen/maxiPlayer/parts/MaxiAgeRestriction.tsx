import { isTV } from '@/platform/device'
import { MaxiBadge } from './MaxiBadge'

/** The lock in place of a video that needs the PIN. */
export const MaxiAgeRestriction = ({ parentalRating }: { parentalRating?: number }) => (
  <MaxiBadge icon="lock" text={isTV && parentalRating ? `${parentalRating}+` : undefined} testID="maxiLock" />
)
