/*
 * Runs the real stores against a scripted service. `setUpRailTests` registers hooks that renew
 * cache, stores and flags around each test; inside a test, `startRailService` then replaces
 * `fetch` and fills the DMS store. What the code under test has sent is read back through
 * `filters` and `pages`, while the small builders make the ids and wire objects for scripts and
 * expectations.
 */
import { runInAction } from 'mobx'
import { afterEach, beforeEach, vi } from 'vitest'
import { wireObject } from '../../local-service/server/wireObject'
import { stores } from '../container'
import { QeLDms } from '../foundation/dms/QeLDms'
import { assertPresence } from '../foundation/errors/assertPresence'
import { localFlagClient } from '../foundation/flags/FeatureFlagClient'
import { featureEnabler } from '../foundation/flags/featureEnabler'
import type { Flags } from '../foundation/flags/flags'
import { installEmptyCache } from './emptyCache'
import { freshStores } from './freshStores'
import { type Script, startScriptedService } from './scriptedService'

/**
 * The second argument is a count, not an end: `range(3, 2)` gives `[3, 4]`.
 */
export const range = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index)

export const idsOf = ({ items }: { items: readonly { id: number }[] }) => items.map(({ id }) => id)

/**
 * A number keeps its type inside the wrapper: `{ ChannelNumber: 5 }` becomes an entry whose
 * `value` is 5, not "5".
 */
export const wireMetas = (metas: Record<string, string | number>) =>
  Object.fromEntries(Object.entries(metas).map(([name, value]) => [name, { objectType: 'RevudaStringValue', value }]))

export const film = (id: number, fields: object = {}) =>
  wireObject('RevudaMediaAsset', { id, type: 601, name: `Film ${id}`, ...fields })

export const setFlags = (flags: Partial<Flags>) => {
  featureEnabler.setup({ apiKeys: {}, data: {} }, localFlagClient(flags))
  return featureEnabler.init({})
}

/** Waits for a state. With fake timers each attempt advances them by 1 ms. */
export const eventually = <T>(check: () => T) => vi.waitFor(check, { interval: 1 })

/** The failure that waits in the error store, once there is one. */
export const pendingFailure = () =>
  eventually(() => assertPresence([...(stores.errorStore.apiError?.values() ?? [])][0]))

/** A scripted service, with its configuration in the DMS store. */
export const startRailService = (script?: Script) => {
  // Has to come before the store is filled, because starting the service hands the configuration
  // to `qelSetDMS`.
  const service = startScriptedService(script)
  runInAction(() => {
    stores.dmsStore.dms = QeLDms
  })
  const sent = (action: string) => service.requests.filter(([name]) => name === action).map(([, params]) => params)
  return {
    ...service,
    filters: (action = 'asset/list') => sent(action).map(({ filter }) => filter as Record<string, unknown>),
    // A request without a pager gives undefined and keeps its place in the list.
    pages: () => sent('asset/list').map(({ pager }) => (pager as { pageIndex?: number } | undefined)?.pageIndex),
  }
}

/** Fresh stores, default flags and a quiet console for each test of the file. */
export const setUpRailTests = () => {
  beforeEach(async () => {
    installEmptyCache()
    freshStores()
    await setFlags({})
    vi.spyOn(console, 'error').mockReturnValue()
    vi.spyOn(console, 'warn').mockReturnValue()
  })
  // Gives back the real clock, the global `fetch` that the scripted service had replaced, and the
  // console.
  afterEach(() => {
    vi.useRealTimers()
    vi.unstubAllGlobals()
    vi.restoreAllMocks()
  })
}
