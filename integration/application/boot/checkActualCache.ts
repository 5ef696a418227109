import { KEPT_VIEWER_KEYS } from '../../account/user/keptViewer'
import { clearLinearCache } from '../../catalogue/caches/linearCache'
import type { CacheService } from '../../foundation/cache/CacheService'
import {
  CACHING_PREFIX,
  CUSTOMER_LOGO_CACHE_KEY,
  FAKE_TTL,
  LS_KEY_ENDPOINT,
  LS_KEY_PARTNER_ID,
  LS_KEY_RELEASE,
  LS_ROOT_CATEGORY_ID,
  REQUEST_LANGUAGE_KEY,
  TRANSLATION_KEY,
} from '../../foundation/cache/cacheKeys'

/** Beginnings of the keys whose values mean nothing, or something else, at another operator account. */
const ACCOUNT_BOUND_PREFIXES = [
  CACHING_PREFIX,
  CUSTOMER_LOGO_CACHE_KEY,
  TRANSLATION_KEY,
  REQUEST_LANGUAGE_KEY,
  LS_ROOT_CATEGORY_ID,
  'appToken',
  'usernameAndPassword',
  'codeVerifier',
  'parentalPin',
  'purchasePin',
  ...KEPT_VIEWER_KEYS,
  'purchase_',
  'subscriptions_sets',
  'lastWatchedLinears',
  'channelsStats',
  'STB_MIGRATION_DONE',
]

const forgetAccount = async (cache: CacheService) => {
  // A token without an app token comes from the build's settings, and is meant for the new account.
  if (await cache.getItem('appTokenId')) await cache.removeItem('zs')
  await Promise.all(ACCOUNT_BOUND_PREFIXES.map(prefix => cache.removeAllBySubPrefix(prefix)))
  clearLinearCache()
}

/**
 * Drops what was cached for another partner or endpoint. The device's identity and settings stay. Another release of the
 * application may expect the cached lists in another form, so they go with it.
 */
export const checkActualCache = async (cache: CacheService, partnerId: number, endpoint: string, release?: string) => {
  const isOther = (stored: unknown, current: unknown) => typeof stored === typeof current && stored !== current
  if (
    isOther(await cache.getItem(LS_KEY_PARTNER_ID), partnerId) ||
    isOther(await cache.getItem(LS_KEY_ENDPOINT), endpoint)
  )
    await forgetAccount(cache)
  if (release && release !== (await cache.getItem(LS_KEY_RELEASE))) {
    await cache.removeAllBySubPrefix(CACHING_PREFIX)
    await cache.setItem(LS_KEY_RELEASE, release, FAKE_TTL)
  }
  await cache.setItem(LS_KEY_PARTNER_ID, partnerId, FAKE_TTL)
  await cache.setItem(LS_KEY_ENDPOINT, endpoint, FAKE_TTL)
}
