/** How often the viewer has watched a channel. */
interface ChannelStatistics {
  id: number
  currentCount: number
}

/** Sets the channel's `watchedCount` in place; 0 when it isn't among the most watched. */
export const addChannelStats = <T extends { id: number; watchedCount?: number }>(
  linear: T | undefined,
  mostWatched: readonly ChannelStatistics[] = [],
): T | undefined => {
  if (linear) linear.watchedCount = mostWatched.find(({ id }) => id === linear.id)?.currentCount ?? 0
  return linear
}
