import { Logo, RailStoreV2, type TreeStore } from '@integration'
import { getPageStoreData } from '@/pages/getPageStoreData'
import { isLauncher } from '@/platform/device'
import { noop } from '@/utils/noop'
import { LauncherRailsTypes, SupportedRailTypes } from '@/widgets/rails/model/railTypes'

export const isRailSupported = (subtype: string): boolean =>
  Object.hasOwn(SupportedRailTypes, subtype) || (isLauncher() && Object.hasOwn(LauncherRailsTypes, subtype))

const getSupportedRails = (widgets: readonly TreeStore[]): RailStoreV2[] =>
  widgets.filter((widget): widget is RailStoreV2 => widget instanceof RailStoreV2 && isRailSupported(widget.subtype))

/** The rails of a page that this build shows, in page order. */
export const getRails = (link: string): RailStoreV2[] => getSupportedRails(getPageStoreData(link).store.internalWidgets)

const getUnreadyRails = (rails: readonly TreeStore[]) => getSupportedRails(rails).filter(rail => !rail.isReady)

/** A rail that failed is ready too, with no items, and so is one that is only read again. */
export const getIsRailsReady = (rails: readonly TreeStore[]): boolean =>
  getSupportedRails(rails).every(({ canShow }) => canShow)

/** As many as the first screen of a page shows. */
const FIRST_RAILS = 2

/** The rails that a page can open with have answered. The others follow below them. */
export const areFirstRailsReady = (rails: readonly TreeStore[]): boolean => {
  const supported = getSupportedRails(rails)
  const pending = supported.findIndex(rail => !rail.canShow)
  return pending < 0 || supported.slice(0, pending).filter(isValidRail).length >= FIRST_RAILS
}

/** How many rails neither have loaded nor are loading. */
export const countIdleRails = (rails: readonly RailStoreV2[]): number =>
  rails.filter(({ isReady, isInitializing }) => !isReady && !isInitializing).length

export const hasIdleRails = (widgets: readonly TreeStore[]): boolean => countIdleRails(getSupportedRails(widgets)) > 0

export const initRails = (rails: readonly TreeStore[]): void => {
  // Each rail reports its own failure.
  for (const rail of getUnreadyRails(rails)) rail.init().catch(noop)
}

/** The first screen's rails first: on a slow line, all of them together would take as long as the slowest. */
export const initRailsInOrder = async (rails: readonly TreeStore[]): Promise<void> => {
  const unready = getUnreadyRails(rails)
  const first = unready.slice(0, FIRST_RAILS)
  initRails(first)
  await Promise.all(first.map(rail => rail.whenInitialized()))
  initRails(unready)
}

/** A logo rail is no row of cards: as a page's first widget it is the page's logo. */
export const isLogo = (rail: Pick<RailStoreV2, 'items'>): boolean => rail.items[0] instanceof Logo

export const isValidRail = (rail: Pick<RailStoreV2, 'items' | 'isRailEmpty'>): boolean =>
  !rail.isRailEmpty && !isLogo(rail)
