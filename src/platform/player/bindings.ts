import { EventEmitter } from 'eventemitter3'
import { PlayerAdapter } from './adapter/PlayerAdapter'
import type { PlayerCommands } from './commands'
import { createEngine } from './createEngine'
import { TPlayerEvent } from './events'
import type { PlayerEngine } from './PlayerEngine'

let replacement: PlayerEngine | undefined

/** For tests: every later `setup` takes this engine in place of the platform's. */
export const replacePlayerEngine = (engine: PlayerEngine | undefined): void => {
  replacement = engine
}

const getEngine = (): PlayerEngine => replacement ?? createEngine()

/** Android: every event is JSON text on the one channel. */
export const androidPlayerEvents = new EventEmitter()

export const TPlayerCreateNewInstance = (): PlayerCommands =>
  new PlayerAdapter(getEngine, event => androidPlayerEvents.emit(TPlayerEvent, JSON.stringify(event)))

/** iOS and tvOS: every event is a record under its own name. */
export const RevudaPlayerEvents = new EventEmitter()

export const RevudaPlayerViewManager: PlayerCommands = new PlayerAdapter(getEngine, ({ type, ...payload }) =>
  RevudaPlayerEvents.emit(type, payload),
)
