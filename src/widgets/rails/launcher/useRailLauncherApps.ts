/*
 * Loads the applications of one launcher category and gives a rail what it needs to draw, focus
 * and open them. An effect sends the native request and subscribes to the category's updates; both
 * answers go through the same receive function, which stores the processed list. The cards are
 * memoised from that list, and a press finds its application there by index.
 */
import type { RailStoreV2 } from '@integration'
import { useEffect, useMemo, useRef, useState } from 'react'
import { dip } from '@/platform/device'
import type { InstalledApplication } from '@/platform/nativeModules/androidLibraries'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { QelAndroidLibrary } from '@/platform/nativeModules/QelAndroidLibrary'
import type { FocusableListHandle } from '@/ui/focusableList/FocusableListProps'
import { noop } from '@/utils/noop'
import { getRailExtraHeightGeneric, getRailSize, useRailDimensions } from '../model/geometry'
import { RailState } from '../model/itemsToCards'
import { type PageRailSource, usePageSlot } from '../tv/PageRail'
import { getEventName, getRailLauncherName, itemsToCards, processApplications } from './applications'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { updateLastUseTime } from './lastUseTime'
import { keepRecords, LOADING_RAIL, parseNativeJson } from './nativeRecords'

/**
 * A 16:9 card, used when no rail store gives a size.
 */
export const railDefaultSize = { itemWidth: dip(320), railHeight: dip(180) }
/** Layout units. It grows only on screens with so many of them that icon and label would not fit. */
export const railLinksSize = { itemWidth: Math.max(200, dip(360)), railHeight: Math.max(50, dip(90)) }

export interface LauncherRailSource extends Omit<PageRailSource, 'railStore'> {
  launcherCategoryApp: LauncherCategoryApp
  /** Gives the title and the card size on a page of the category tree. */
  railStore?: RailStoreV2 | undefined
}

/**
 * LINKS is checked before the store, so link cards keep their own size on a category page too.
 */
const getSize = ({ launcherCategoryApp, railStore }: LauncherRailSource) => {
  if (launcherCategoryApp === LauncherCategoryApp.LINKS) return railLinksSize
  return railStore ? getRailSize(railStore) : railDefaultSize
}

export const useRailLauncherApps = (source: LauncherRailSource) => {
  const { launcherCategoryApp: category, theme, layoutHandlers, railStore } = source
  const [applications, setApplications] = useState<InstalledApplication[]>()
  // Kept apart from the list, so that a failed update does not remove the cards already shown. The
  // next good list clears it.
  const [hasFailed, setHasFailed] = useState(false)
  const { cards, railState } = useMemo(
    () => (applications ? itemsToCards(applications, category) : LOADING_RAIL),
    [applications, category],
  )

  const { itemWidth, railHeight } = getSize(source)
  const railDimensions = useRailDimensions(itemWidth, railHeight, getRailExtraHeightGeneric(theme))
  const railFocusManager = usePageSlot(cards, railDimensions, layoutHandlers)
  const { onFocusedItemIndex } = railFocusManager

  useEffect(() => {
    const receive = (json: string) => {
      const list = keepRecords<InstalledApplication>(parseNativeJson(json), ['packageName', 'activityName'])
      setHasFailed(!list)
      if (!list) return
      setApplications(processApplications(list, category))
      // The new list may be shorter or in another order, so the focused index starts again at the
      // first card.
      onFocusedItemIndex(0)
    }
    // One call both sends the request and names the event to listen to, so it has to run once per
    // category and not at each render.
    const event = getEventName(category, () => setHasFailed(true), receive)
    // React runs what addListener returns as the effect's cleanup, before the effect runs again
    // and on unmount. Events without json are ignored.
    return QelAndroidLauncherLibrary?.addListener(event, ({ json }) => json && receive(json))
  }, [category, onFocusedItemIndex])

  const onPress = (index: number): void => {
    const application = applications?.[index]
    if (!application) return
    // Only the storage is written here, not the state, so the cards keep their places until the
    // next list is sorted.
    updateLastUseTime(application.packageName)
    QelAndroidLibrary?.openApp(application.packageName, application.activityName)
  }

  // After a failure the state is loadedEmpty even if earlier cards remain, so callers have to look
  // at the cards as well.
  return {
    name: railStore?.name ?? getRailLauncherName(category),
    cards,
    railState: hasFailed ? RailState.loadedEmpty : railState,
    railDimensions,
    listRef: useRef<FocusableListHandle>(null),
    railFocusManager,
    onPress,
    onItemVisibilityChange: noop,
  }
}
