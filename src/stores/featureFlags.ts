import { featureEnabler } from '@integration'
import { isLogCategory } from '@/logging/categories'
import type { CategoriesFilter } from '@/logging/logger'
import { configStore } from './configStore'
import { runState } from './runState'

export enum FeatureFlagsType {
  QelMosaicEnabled = 'QEL_MOSAIC_ENABLED',
  QelRefreshHompage = 'QEL_REFRESH_HS',
  DisablePlayerOnEPG = 'DISABLE_PLAYER_ON_EPG_BG',
}

export const parseCategoriesFilter = (flag: unknown): CategoriesFilter => {
  if (typeof flag !== 'string' || flag === 'NONE') return { mode: 'none' }
  if (flag === 'ALL') return { mode: 'all' }
  const names = flag.split(',').map(name => name.trim())
  return { mode: 'categories', include: names.filter(isLogCategory) }
}

/** The application's remote flags. The getters read observable state, so observers follow changes. */
export const featureFlags = {
  get OTT_LOGIN() {
    return featureEnabler.variation('OTT_LOGIN')
  },
  get USER_MIGRATION_CHECK() {
    return runState.migrationFlag || featureEnabler.variation('USER_MIGRATION_CHECK')
  },
  get LOGIN_METHOD() {
    return featureEnabler.variation('LOGIN_METHOD', '')
  },
  get FEATURE_MULTILANGUAGE() {
    return featureEnabler.variation('FEATURE_MULTILANGUAGE')
  },
  get debug_category_tree() {
    return featureEnabler.variation('debug_category_tree')
  },
  get QEL_MOSAIC_ENABLED() {
    return featureEnabler.variation('QEL_MOSAIC_ENABLED')
  },
  get QEL_REFRESH_HS() {
    return featureEnabler.variation('QEL_REFRESH_HS')
  },
  get DISABLE_PLAYER_ON_EPG_BG() {
    return featureEnabler.variation('DISABLE_PLAYER_ON_EPG_BG')
  },
  get LOGGER_CATEGORIES_FILTER() {
    return parseCategoriesFilter(featureEnabler.variation('LOGGER_CATEGORIES_FILTER'))
  },
}

/** For callers outside; read `featureFlags`. This is a copy, which is false until the flags have arrived. */
export const FeatureFlagsProvider = {
  get isMosaicEnabled(): boolean {
    return Boolean(configStore.getFeatureFlagsByType(FeatureFlagsType.QelMosaicEnabled))
  },
  get isHomePageRefreshing(): boolean {
    return Boolean(configStore.getFeatureFlagsByType(FeatureFlagsType.QelRefreshHompage))
  },
}
