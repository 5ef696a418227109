import { CHANNELS } from './channels'
import { MULTIVIEWS } from './guide'
import type { ChannelPlan } from './readTable'

const FIRST_COPY_NUMBER = 201
/** Keeps the channels' asset ids below those of the multiview angles. */
const MAX_CHANNELS = 1000

/** The demo's channels, filled up to `channelCount` with copies that have their own number, name and schedule. */
export const buildLineUp = (channelCount = CHANNELS.length): ChannelPlan[] => {
  if (!Number.isInteger(channelCount) || channelCount < CHANNELS.length || channelCount > MAX_CHANNELS)
    throw new Error(`The number of channels must be a whole number from ${CHANNELS.length} to ${MAX_CHANNELS}`)
  const originals = CHANNELS.filter(({ number, genre }) => genre !== 'Adult' && !MULTIVIEWS.has(number))
  const rounds = Math.ceil(channelCount / originals.length)
  const copies = Array.from({ length: rounds }, (_, round) =>
    originals.map(plan => ({ ...plan, name: `${plan.name} +${round + 1}`, logoOf: plan.name })),
  )
    .flat()
    .slice(0, channelCount - CHANNELS.length)
    .map((plan, index) => ({ ...plan, number: FIRST_COPY_NUMBER + index }))
  return [...CHANNELS, ...copies]
}
