import { expect, it } from 'vitest'
import { countChannelsBefore, getStep, getVisibleChannels } from './getVisibleChannels'

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

it.each([
  { count: 30, selected: 0, window: [24, 25, 26, 27, 28, 29, 30, 1, 2, 3] },
  { count: 30, selected: 14, window: [8, 9, 10, 11, 12, 13, 14, 15, 16, 17] },
  { count: 30, selected: 29, window: [23, 24, 25, 26, 27, 28, 29, 30, 1, 2] },
  { count: 30, selected: -1, window: [23, 24, 25, 26, 27, 28, 29, 30, 1, 2] },
  { count: 4, selected: 0, window: [3, 4, 1, 2] },
  { count: 1, selected: -1, window: [1] },
  { count: 0, selected: -1, window: [] },
])('shows $window of $count channels around position $selected', ({ count, selected, window }) => {
  expect(getVisibleChannels(numbers(count), selected)).toEqual(window)
})

it.each(numbers(10))('shows each of %i channels once, with the selected one in its row', count => {
  const channels = numbers(count)
  for (const [position, channel] of channels.entries()) {
    const window = getVisibleChannels(channels, position)
    expect(window.toSorted((a, b) => a - b)).toEqual(channels)
    expect(window[countChannelsBefore(count)]).toBe(channel)
  }
})

it.each([
  { from: 4, to: 5, step: 1 },
  { from: 5, to: 4, step: -1 },
  { from: 29, to: 0, step: 1 },
  { from: 0, to: 29, step: -1 },
  { from: 4, to: 4, step: 0 },
  { from: -1, to: 12, step: 0 },
])('the strip of 30 channels moves $step rows from $from to $to', ({ from, to, step }) => {
  expect(getStep(from, to, 30)).toBe(step)
})
