import { providerStore } from '@/details/providers/providerStore'
import { epgStore } from '@/guide/EpgStore'
import { sessionStore } from '@/parental/sessionStore'
import { playerStore } from '@/player/PlayerStore'
import { configStore } from '@/stores/configStore'
import { runState } from '@/stores/runState'

/**
 * `runState` with the application's stores, for the console and for callers outside. Code imports each from its own
 * file.
 */
export const store = Object.assign(runState, {
  player: playerStore,
  epg: epgStore,
  config: configStore,
  session: sessionStore,
  providerStore,
})
