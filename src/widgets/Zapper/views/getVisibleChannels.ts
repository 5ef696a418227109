import { ZAPPER_CHANNELS_AFTER_SELECTED, ZAPPER_VISIBLE_CHANNELS } from '../constants'

/** How many of the window's channels stand above the selected one. */
export const countChannelsBefore = (channelCount: number): number => {
  const others = Math.min(channelCount, ZAPPER_VISIBLE_CHANNELS) - 1
  return others - Math.min(ZAPPER_CHANNELS_AFTER_SELECTED, Math.floor(others / 2))
}

/** The channels around the selected one, wrapping at both ends. A list shorter than the window shows each once. */
export const getVisibleChannels = <Channel>(channels: readonly Channel[], selectedIndex: number): Channel[] => {
  const { length } = channels
  const start = (selectedIndex - countChannelsBefore(length) + length) % length
  const size = Math.min(length, ZAPPER_VISIBLE_CHANNELS)
  const head = channels.slice(start, start + size)
  return [...head, ...channels.slice(0, size - head.length)]
}

/** 1 to the channel below and -1 to the one above, also around the ends of the list; otherwise 0. */
export const getStep = (fromIndex: number, toIndex: number, channelCount: number): number => {
  if (fromIndex === toIndex) return 0
  if ((fromIndex + 1) % channelCount === toIndex) return 1
  return (toIndex + 1) % channelCount === fromIndex ? -1 : 0
}
