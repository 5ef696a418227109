import { appStore } from '@integration'
import { useRoute } from '@react-navigation/native'
import { useCallback, useMemo, useRef, useState } from 'react'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { getMenuStore } from '@/stores/getMenuStore'
import { generateRightMenuItems } from '../generateRightMenuItems'
import type { TopMenuProps } from '../TopMenuProps'
import { useMenuStrip } from './useMenuStrip'

/** The items, the strip and the highlight: one index that runs over the left items and on over the icons. */
export const useTopMenu = ({ currentRouteLink, offline = false }: TopMenuProps) => {
  const currentScreen = useRoute().name
  const { rootStore } = appStore
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page tree has a new menu.
  const leftItems = useMemo(() => getMenuStore().items.flatMap(item => item.data.linkItem ?? []), [rootStore])
  const rightItems = generateRightMenuItems({ devtoolsEnabled: getDevtoolsEnabled(), offline, currentScreen })

  const firstIndex = offline ? leftItems.length : 0
  const lastIndex = leftItems.length + rightItems.length - 1
  const currentIndex = [
    ...leftItems.map(item => !offline && item.inAppLink === currentRouteLink),
    ...rightItems.map(item => item.screen === currentScreen),
  ].indexOf(true)
  const restingIndex = currentIndex < 0 ? firstIndex : currentIndex

  /** Undefined while the highlight rests on the current page. */
  const [movedIndex, setMovedIndex] = useState<number>()
  // Keys may come faster than renders, so handlers read the index from here.
  const latestMovedIndex = useRef(movedIndex)
  const setHighlight = useCallback((index: number | undefined) => {
    latestMovedIndex.current = index
    setMovedIndex(index)
  }, [])
  const getHighlight = useCallback(() => latestMovedIndex.current ?? restingIndex, [restingIndex])
  const setCurrentLinkFocus = useCallback(() => setHighlight(undefined), [setHighlight])

  const highlightIndex = movedIndex ?? restingIndex
  const strip = useMenuStrip(highlightIndex, leftItems.length)

  return {
    currentScreen,
    leftItems,
    rightItems,
    firstIndex,
    lastIndex,
    highlightIndex,
    getHighlight,
    setHighlight,
    setCurrentLinkFocus,
    strip,
  }
}

export type TopMenuState = ReturnType<typeof useTopMenu>
