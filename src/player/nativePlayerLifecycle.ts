import { revudaClient, stores } from '@integration'
import { getCurrentEnvironmentParams } from '@/environment/environment'
import type { GetRenewingClient } from '@/platform/player/commands'
import { TPlayerEvent } from '@/platform/player/events'
import { playerNative } from './bridge/playerNative'
import { buildPlayerOptions, readTrackSelection } from './buildPlayerOptions'
import { handlePlayerEvent } from './handlePlayerEvent'
import { playerStore } from './PlayerStore'

const watchSession = (): GetRenewingClient => {
  const isSameViewer = stores.loginStore.watchViewer()
  return () => (isSameViewer() ? revudaClient() : undefined)
}

/** Removes every listener of the channel, so other readers must subscribe after this. */
export const nativePlayerInit = (): void => {
  playerNative.eventEmitter.removeAllListeners(TPlayerEvent)
  playerNative.eventEmitter.addListener(TPlayerEvent, handlePlayerEvent)
  playerNative.setup(getCurrentEnvironmentParams().partnerId, {
    ...buildPlayerOptions(),
    watchSession,
    readTrackSelection,
  })
  playerNative.setVolume(playerStore.volume)
}

export const nativePlayerDestroy = (): void => {
  playerStore.onEvent.removeAllListeners()
  playerNative.eventEmitter.removeAllListeners(TPlayerEvent)
  playerNative.destroy()
}
