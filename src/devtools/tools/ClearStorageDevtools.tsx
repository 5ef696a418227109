import { localStorage } from '../../platform/localStorage'
import { restartApp } from '../../platform/restart/restartApp'
import { store } from '../../stores/store'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'

const clearStorage = () => {
  localStorage.clear()
  if (store.environmentId) localStorage.setItem('environmentId', store.environmentId)
  restartApp()
}

const clearStorageCompletely = () => {
  localStorage.clear()
  restartApp()
}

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
