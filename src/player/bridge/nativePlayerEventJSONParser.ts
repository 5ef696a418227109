import type { PlayerEvent, PlayerEventPayload } from '@/platform/player/events'

/** Text is parsed on every platform, so that the application's own events, which are text, arrive on iOS too. */
export const nativePlayerEventJSONParser = (payload: PlayerEventPayload): PlayerEvent | undefined => {
  if (typeof payload !== 'string') return payload
  try {
    const event = JSON.parse(payload)
    return typeof event?.type === 'string' ? event : undefined
  } catch {
    // Readers ignore what doesn't parse.
    return undefined
  }
}
