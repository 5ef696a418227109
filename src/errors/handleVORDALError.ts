import {
  type ApiErrorEntry,
  analyticsEvents,
  ErrorPriority,
  HouseholdMigrationErrorMessage,
  maskSecrets,
  NETWORK_ERROR,
  NoChannelsErrorMessage,
} from '@integration'
import { action } from 'mobx'
import { logger } from '@/logging/logger'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isServiceScreen } from '@/navigation/screenLists'
import { isLauncher } from '@/platform/device'
import { AppStoreState } from '@/stores/AppStoreState'
import { connectivityStore } from '@/stores/connectivityStore'
import { runState } from '@/stores/runState'
import { prettify } from '@/utils/safeStringify'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { goOffline } from './goOffline'
import { noteStartFailure } from './startFailure'

type Failure = Pick<
  ApiErrorEntry,
  'code' | 'message' | 'type' | 'moduleName' | 'actionName' | 'reads' | 'isToldByScreen'
> & { id?: number; error?: unknown }

/** The calls that the application can't go on without. */
const CRITICAL_ACTIONS = [
  'AppStore.init',
  'AppStore.rebootApp',
  'EpgStore.init',
  'DetailsStore.init',
  'KeyboardStore.init',
  'ServicesStore.init',
  'ServicesStore.selectService',
]

/** Later, a refused device is only signed out again. */
const CRITICAL_AT_START = 'DeviceStore.addDevice'

export const logFailure = (failure: Failure, prefix = '') =>
  logger.log(prefix + prettify(maskSecrets(failure)), { category: 'VORDAL_API_ERROR' })

export const isStarting = () =>
  [AppStoreState.NOT_INITIALIZED, AppStoreState.INITIALIZING].includes(runState.appStoreState)

/** Service screens report failures themselves. There the record must not outlive the screen and show up later. */
const addBlockingError = (type: ErrorType, failureId?: number) =>
  errorStore.addError({
    type,
    disablePopup: true,
    ...(isServiceScreen() ? { popup: { removeWhenUserSwitchesScreen: true } } : { failureId }),
  })

/** The service is away. It ends a start, and later the viewer is told, unless a picture runs. */
export const handleNetworkError = action((): void => {
  connectivityStore.setBackendConnectivity(analyticsEvents.Connectivity.offline)
  if (!isStarting()) addBlockingError(ErrorType.Offline)
  else if (isLauncher()) goOffline()
  else runState.appStoreState = AppStoreState.LOADED_OFFLINE
})

export const handleMigrationError = action((): void => {
  errorStore.addError({ type: ErrorType.Migration, disablePopup: true })
  // A blocked boot never becomes ready, so the splash would go on covering the screen.
  if (isStarting()) runState.appStoreState = AppStoreState.LOADED_OFFLINE
  // Replacing the screen by itself would lose a sign-out in progress.
  if (navigationServices.getCurrentScreen() !== Screens.MigrationErrorScreen)
    navigationServices.replace(Screens.MigrationErrorScreen)
})

export const handleHighPriorityErrors = ({ actionName, id, reads }: Failure): void => {
  const blocksStart = actionName === CRITICAL_AT_START && isStarting()
  if (blocksStart || CRITICAL_ACTIONS.includes(actionName)) addBlockingError(ErrorType.Critical, reads ? id : undefined)
}

export const handleMediumPriorityErrors = (failure: Failure): void => logFailure(failure, 'handleMediumPriorityErrors ')

export const handleLowPriorityErrors = (failure: Failure): void => logFailure(failure, 'handleLowPriorityErrors ')

/** Decides what the viewer sees of a failed store call. It neither retries nor cancels the call. */
export const handleVORDALError = (failure: Failure): void => {
  logFailure(failure)
  noteStartFailure(isStarting() ? failure : undefined)
  if (failure.isToldByScreen) return
  if (failure.code === NETWORK_ERROR) handleNetworkError()
  else if (failure.message === HouseholdMigrationErrorMessage) handleMigrationError()
  // Films, rentals and the profile are still there.
  else if (failure.message === NoChannelsErrorMessage) return
  else if (failure.type === ErrorPriority.high) handleHighPriorityErrors(failure)
  else if (failure.type === ErrorPriority.medium) handleMediumPriorityErrors(failure)
  else if (failure.type === ErrorPriority.low) handleLowPriorityErrors(failure)
}
