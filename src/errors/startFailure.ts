import { NETWORK_ERROR } from '@integration'
import { observable, runInAction } from 'mobx'
import { config } from '@/config/config'
import { getApplicationName, getCurrentEnvironmentParams } from '@/environment/environment'
import { runState } from '@/stores/runState'

interface Failure {
  code?: string | number | undefined
  message?: string | undefined
  error?: unknown
}

const startFailure = observable.box<string>()

const describe = ({ code, message, error }: Failure): string => {
  const { endpoint, partnerId } = getCurrentEnvironmentParams()
  if (code === NETWORK_ERROR)
    return `No answer from ${endpoint} to what a start needs. The setting is EXPO_PUBLIC_ENDPOINT.`
  const cause = error instanceof Error && error.cause instanceof Error ? error.cause.message : message
  // The service has answered, and with something that the application can't start with.
  if (code === undefined) return cause ?? ''
  return `${endpoint} doesn’t serve ${getApplicationName()} of partner ${partnerId}: ${cause} (${code}). The partner needs a configuration of that name. The settings are EXPO_PUBLIC_APPLICATION_NAME, EXPO_PUBLIC_PARTNER_ID and EXPO_PUBLIC_ENDPOINT.`
}

/** Without a failure, it forgets the last one. */
export const noteStartFailure = (failure: Failure | undefined): void => {
  const isShown = failure && runState.environmentId && !config.IS_PRODUCTION
  runInAction(() => startFailure.set(isShown ? describe(failure) : undefined))
}

/** What kept the application from starting, and where to mend it. For developers: production builds have no such text. */
export const getStartFailure = (): string | undefined => startFailure.get()
