/*
 * Reads the bookmark and the purchase state of rail items in two ways. The list reader decides by
 * the store's subtype whether programmes count as recordings; the single-item reader asks the item
 * itself. For a `Program` both end in `getProgramBookmark`.
 */
import { Episode, Movie, Program, type RailItem, type RailStoreV2, UIDAPresentationTypeEnum } from '@integration'
import { isPurchasedAsset } from '@/programmes/assetPredicates'

/** The values of an item that change while its card is shown. */
export interface WatchedProperties {
  bookmark: Program['bookmark'] | Program['recordBookmark'] | undefined
  /**
   * Undefined, unlike false, can mean that the item has no such property.
   */
  isPurchased: boolean | undefined
}

const getProgramBookmark = (program: Program, isRecording: boolean) =>
  isRecording ? program.recordBookmark : program.bookmark

/** Phones and tablets. */
export const getWatchedProperties = (
  items: readonly RailItem[],
  { subtype }: Pick<RailStoreV2, 'subtype'>,
): WatchedProperties[] =>
  items.map(item => ({
    bookmark: item instanceof Program ? getProgramBookmark(item, subtype === UIDAPresentationTypeEnum.npvr) : undefined,
    isPurchased: isPurchasedAsset(item),
  }))

/**
 * Episodes and movies have a bookmark here, whereas `getWatchedProperties` gives undefined for
 * them.
 */
const getBookmark = (item: RailItem) => {
  if (item instanceof Program) return getProgramBookmark(item, item.isProgramRecord)
  return item instanceof Episode || item instanceof Movie ? item.bookmark : undefined
}

/** Television. */
export const getItemWatchedProperties = (item: RailItem): WatchedProperties => ({
  bookmark: getBookmark(item),
  isPurchased: 'isPurchased' in item ? item.isPurchased : undefined,
})
