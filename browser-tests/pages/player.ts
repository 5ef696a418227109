import { logger } from '../../src/logging/logger'
import { type PlayerEvent, TPlayerEvent } from '../../src/platform/player/events'
import { nativePlayerEventJSONParser } from '../../src/player/bridge/nativePlayerEventJSONParser'
import { playerNative } from '../../src/player/bridge/playerNative'

/** The player without any screen. Tests call `player` and read `playerEvents`. */
declare global {
  var player: typeof playerNative
  var playerEvents: PlayerEvent[]
}

globalThis.player = playerNative
globalThis.playerEvents = []
logger.setCategoriesFilter({ mode: 'all' })

playerNative.eventEmitter.addListener(TPlayerEvent, payload => {
  const event = nativePlayerEventJSONParser(payload)
  if (event) playerEvents.push(event)
})
