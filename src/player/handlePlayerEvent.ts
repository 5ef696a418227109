import { logger } from '../logging/logger'
import type { PlayerEventPayload } from '../platform/player/events'
import { nativePlayerEventJSONParser } from './bridge/nativePlayerEventJSONParser'

/** TODO: turning events into the store's state, retries and errors waits for play control. */
export const handlePlayerEvent = (payload: PlayerEventPayload): void => {
  const event = nativePlayerEventJSONParser(payload)
  if (event?.type === 'stateChanged') logger.log(`New state: ${event.newState}`, { category: 'PLAYER_EVENT' })
}
