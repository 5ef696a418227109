import { appStore, growingPause, type MenuItem } from '@integration'
import { useCallback, useEffect, useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { isTV } from '@/platform/device'
import { useLook } from '@/stores/useLook'
import { convertToTheme } from '@/ui/theme/screenThemes'

const DEFAULT_GRID_LINK = 'default_grid'

/** Loads the grid that a link leads to; on television once the page has been laid out. */
export const useGridStore = (menuItem: MenuItem) => {
  const { gridPageStoreV2: page, rootStore } = appStore
  const pageLink = menuItem.inAppLink || DEFAULT_GRID_LINK
  const collectionId = menuItem.attachedCollectionId || menuItem.referenceId || ''
  const target = `${pageLink}/${collectionId}`
  const [canStart, setCanStart] = useState(!isTV)
  const [startedTarget, setStartedTarget] = useState<string>()
  const [failedTarget, setFailedTarget] = useState<string>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page tree has new grids.
  useEffect(() => {
    if (!canStart || !rootStore) return
    let isOpen = true
    let timer: ReturnType<typeof setTimeout> | undefined
    const load = async (failures = 0): Promise<void> => {
      const hasFailed = await page.init(pageLink, collectionId).then(
        () => false,
        () => true,
      )
      if (!isOpen) return
      setFailedTarget(hasFailed ? target : undefined)
      if (hasFailed) timer = setTimeout(() => void load(failures + 1), growingPause(failures + 1))
    }
    void load()
    setStartedTarget(target)
    return () => {
      isOpen = false
      clearTimeout(timer)
      void page.onInvisible()
    }
  }, [canStart, rootStore, pageLink, collectionId, target])

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height !== 0) setCanStart(true)
  }, [])

  // Until `init` has started, the page store still holds the grid that was open before.
  const isOwn = startedTarget === target
  useLook(() => isOwn && page.look())
  const store = isOwn ? page.railStore : undefined
  const hasInitFailed = failedTarget === target
  const design = store?.uiDesignElements
  return {
    store,
    logo: isOwn ? page.providerLogo : undefined,
    theme: useMemo(() => convertToTheme(design), [design]),
    isEmpty: store ? store.isRailEmpty : isOwn && (page.isReady || hasInitFailed),
    hasFailed: store ? store.hasLoadFailed : hasInitFailed,
    onLayout,
  }
}
