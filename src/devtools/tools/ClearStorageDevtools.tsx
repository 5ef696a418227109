/*
 * Offers two restarts that differ only in what the storage holds afterwards. Both actions are
 * exported, so they can also be run without this screen.
 */
import { restartWithStorage } from '@/platform/restart/restartApp'
import { runState } from '@/stores/runState'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'

/**
 * Hands over the current environmentId so that the choice of environment survives. If none is set,
 * it passes an empty object, just as the complete variant does.
 */
export const clearStorage = () =>
  restartWithStorage(runState.environmentId ? { environmentId: runState.environmentId } : {})

export const clearStorageCompletely = () => restartWithStorage({})

const ClearStorageDevtools = () => (
  <DTButtonList>
    <DTButton
      title="Clear local storage + restart"
      focusId="buttonClearStorageAndRestart"
      requestFocus
      onPress={clearStorage}
    />
    <DTButton
      title="Clear local storage including environmentId + restart"
      focusId="buttonClearStorageCompletely"
      onPress={clearStorageCompletely}
    />
  </DTButtonList>
)

export { ClearStorageDevtools as ClearStorageDevtoolsMobile, ClearStorageDevtools as ClearStorageDevtoolsTV }
