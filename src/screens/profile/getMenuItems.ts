/*
 * Builds the entries of the settings menu from the page store's subpages and the application's own
 * items. Flags, device and language are read at each call, so a change shows in the next list that
 * is built. Without a page store the cookies entry still remains.
 */
import { type PageStore, UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '@integration'
import { i18n } from '@/localization/i18n'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { isMobile, isTV } from '@/platform/device'
import { featureFlags } from '@/stores/featureFlags'
import { getIconAddress } from '@/ui/icons/iconAddress'

export interface SettingsEntry {
  id: number
  type: string
  subtype: string
  name: string | undefined
  /** The icon's address. */
  image?: string | undefined
}

/**
 * These subtypes tell the application's own entries from those of the page store.
 */
export const COOKIES_POLICY_TYPE = 'cookies'
export const DEVTOOLS_ITEM_TYPE = 'devtools'

/** Its name is a text key. */
export const COOKIES_POLICY_ITEM = {
  type: UIDAStructureTypeEnum.subpage,
  subtype: COOKIES_POLICY_TYPE,
  id: 999999999,
  name: 'page.Settings.cookiesPolicy',
  image: getIconAddress('gdpr'),
} as const satisfies SettingsEntry

/**
 * Unlike that of the cookies item, this name goes into the list untranslated.
 */
export const DEVTOOLS_ITEM: SettingsEntry = {
  type: UIDAStructureTypeEnum.subpage,
  subtype: DEVTOOLS_ITEM_TYPE,
  id: 999999998,
  name: 'Dev Tools',
}

/**
 * Language depends on its feature flag and preferred video quality needs a television; other
 * subtypes pass.
 */
const isOffered = ({ subtype }: SettingsEntry): boolean => {
  if (subtype === UIDAPresentationTypeEnum.language) return featureFlags.FEATURE_MULTILANGUAGE
  return isTV || subtype !== UIDAPresentationTypeEnum.preferred_video_quality
}

/** The operator's sections, then the application's own. Never empty. */
export const getMenuItems = ({ pageStore }: { pageStore: PageStore | undefined }): SettingsEntry[] => [
  ...(pageStore?.subpages.filter(isOffered) ?? []),
  { ...COOKIES_POLICY_ITEM, name: i18n.t(COOKIES_POLICY_ITEM.name) },
  ...(isMobile && getDevtoolsEnabled() ? [DEVTOOLS_ITEM] : []),
]
