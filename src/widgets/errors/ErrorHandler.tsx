import { observer } from 'mobx-react-lite'
import { errorStore } from '@/errors/errorStore'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { ErrorFlash } from './flash/ErrorFlash'
import { getBlockingError } from './getBlockingError'
import { getErrorTheme } from './getErrorTheme'

const DEFAULT_DISPLAY_MS = 5000
const SHOWS_SCREENS = [AppStoreState.LOADED, AppStoreState.LOADED_OFFLINE]

/** Shows the error store's visible error as a timed banner. Below a message that covers it, its time doesn't run. */
export const ErrorHandler = observer(() => {
  const error = errorStore.lastVisibleError
  if (!SHOWS_SCREENS.includes(runState.appStoreState) || !error || getBlockingError()) return null
  const { timeout = DEFAULT_DISPLAY_MS, icon } = error.popup ?? {}
  return (
    <ErrorFlash
      theme={getErrorTheme()}
      errorType={error.type}
      errorTitle={errorStore.errorTitle}
      errorMessage={errorStore.errorMessage}
      icon={icon}
      displayDuration={timeout}
      onCompleted={errorStore.removeLastError}
    />
  )
})
