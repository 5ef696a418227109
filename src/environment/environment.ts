import { DEFAULT_ENVIRONMENT_ID, type Environment, type EnvironmentId, environments } from '@integration'
import { config } from '@/config/config'
import { settings } from '@/config/settings'
import { logger } from '@/logging/logger'
import { localStorage } from '@/platform/localStorage'
import { reachFromPage } from '@/platform/page'
import { runState } from '@/stores/runState'
import { getPlatformType } from './deviceType'

export const getAllEnvironmentsIds = (): EnvironmentId[] => Object.keys(environments) as EnvironmentId[]

export const isValidEnvironmentId = (id: string): id is EnvironmentId => Object.hasOwn(environments, id)

export const getEnvironmentIdFromConfig = (id = settings.ENVIRONMENT): EnvironmentId => {
  if (!id) return DEFAULT_ENVIRONMENT_ID
  if (isValidEnvironmentId(id)) return id
  logger.error(new Error('Invalid ENVIRONMENT value in .env'))
  return DEFAULT_ENVIRONMENT_ID
}

/** An environment chosen in the developer tools overrides the build's. */
export const initEnvironment = (): void => {
  const stored = localStorage.getItem('environmentId')
  runState.environmentId = stored && isValidEnvironmentId(stored) ? stored : getEnvironmentIdFromConfig()
}

/** Build settings override the parameters of every environment. */
export const getCurrentEnvironmentParams = ({ PARTNER_ID, ENDPOINT, APPLICATION_NAME } = config): Environment => {
  if (!runState.environmentId) throw new Error('config.init() is not called yet')
  const { partnerId, endpoint, name } = environments[runState.environmentId]
  return {
    partnerId: PARTNER_ID ? Number(PARTNER_ID) : partnerId,
    endpoint: reachFromPage(ENDPOINT || endpoint),
    name: APPLICATION_NAME || name,
  }
}

/** The name by which this device asks for its configuration. */
export const getApplicationName = (): string => `${getCurrentEnvironmentParams().name}.${getPlatformType()}`
