import { stores } from './container'
import type { Analytics } from './foundation/analytics/Analytics'

interface Language {
  code: string
  /** The earlier set-top-box software's names of the language: for sound and subtitles, and for the texts. */
  playerMigrationKey?: string
  migrationKey?: string
}

/** What the session asks of stores that are still to be written. The application reads texts and colours from `appStore`, too. */
export interface LaterStores {
  appStore: {
    clearAllCache(): Promise<unknown>
    rebootApp(): Promise<unknown>
    loadUserChannelStats(): Promise<unknown>
    reloadCategoryTree(keepTree: boolean): Promise<unknown>
    clearApplicationRoute(): void
    qelAnalytics: Pick<Analytics, 'send' | 'reset' | 'hasUser'>
  }
  transactionStore: { loadMainSubscriptions(): Promise<unknown>; resetStore(): void }
  favoriteRepository: { getFavoritesList(): Promise<unknown> }
  linearRepository: { init(linearType: number | string | undefined): Promise<unknown> }
  recordRepository: { getAvailableSpace(): Promise<unknown> }
  lastWatchedLinearStore: { resetStore(): Promise<unknown> }
  localizationStore: {
    init(): Promise<unknown>
    /** Whether the viewer's language is another one than the application's. */
    checkLoginLanguage(): boolean | undefined
    languagesList?: Language[]
    getLanguageList(): Promise<unknown>
    defaultLanguage?: string
    updateLanguages(display?: string, audio?: string, subtitle?: string): Promise<unknown>
  }
}

const find = (token: string): unknown =>
  Object.hasOwn(stores, token) ? stores[token as keyof typeof stores] : undefined

/**
 * The one place that skips what isn't there yet. A store that registers under its token is used from then on; read it
 * from `stores` then, and take its lines out of here.
 */
export const laterStore = <K extends keyof LaterStores>(token: K) => find(token) as LaterStores[K] | undefined

/** Stores that keep something of the household: what it owns and likes, its cards, the PINs that were entered. */
const HOUSEHOLD_STORES = [
  'transactionStore',
  'subscriptionsRepository',
  'favoriteRepository',
  'providersRepository',
  'parentalPinStore',
  'parentalPinStoreDepreciated',
]

/** Signing out calls `forgetHousehold` of each of them, so that the next viewer finds nothing of the last one. */
export const forgetHousehold = () => {
  for (const token of HOUSEHOLD_STORES) (find(token) as { forgetHousehold?(): void } | undefined)?.forgetHousehold?.()
}
