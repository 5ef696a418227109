import { restartWithStorage } from '../../platform/restart/restartApp'
import { store } from '../../stores/store'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'

export const clearStorage = () => restartWithStorage(store.environmentId ? { environmentId: store.environmentId } : {})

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
