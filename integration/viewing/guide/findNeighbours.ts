/** Up to `range` channels on each side of one, nearest first and the later before the earlier. Undefined if unlisted. */
export const findNeighbours = <Channel extends { id: number }>(
  channels: readonly Channel[],
  channelId: number,
  range: number,
) => {
  const position = channels.findIndex(({ id }) => id === channelId)
  if (position < 0) return undefined
  return Array.from({ length: range }, (_, index) => [channels[position + index + 1], channels[position - index - 1]])
    .flat()
    .filter(channel => channel !== undefined)
}
