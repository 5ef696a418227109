import { observer } from 'mobx-react-lite'
import { errorStore } from '../../errors/errorStore'
import { AppStoreState } from '../../stores/AppStoreState'
import { store } from '../../stores/store'
import { getRootTheme } from '../../ui/theme/screenThemes'
import { ErrorFlash } from './flash/ErrorFlash'

const DEFAULT_DISPLAY_MS = 5000

/** Shows the error store's visible error as a timed banner. */
export const ErrorHandler = observer(() => {
  const error = errorStore.lastVisibleError
  if (store.appStoreState !== AppStoreState.LOADED || !error) return null
  const { timeout = DEFAULT_DISPLAY_MS, icon } = error.popup ?? {}
  return (
    <ErrorFlash
      theme={getRootTheme()}
      errorType={error.type}
      errorTitle={errorStore.errorTitle}
      errorMessage={errorStore.errorMessage}
      icon={icon}
      displayDuration={timeout}
      onCompleted={errorStore.removeLastError}
    />
  )
})
