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
