import type { LayoutChangeEvent } from 'react-native'
import { calculateOffset, isItemFirstOnScreen, type ListItem, sumHeights } from './offsets'

interface PageLayoutOptions {
  hasMaxi: () => boolean
  /** Gets the column's translation: 0 at the top, negative when it has moved up. */
  moveTo: (offset: number) => void
}

/** The heights of a page's header and rails, in plain variables: reporting them renders nothing. */
export const createPageLayout = ({ hasMaxi, moveTo }: PageLayoutOptions) => {
  const listItems: (ListItem & { position: number })[] = []
  let headerHeight = 0
  let focusedIndex: number | undefined

  const getOffset = (index: number | undefined) =>
    index === undefined || isItemFirstOnScreen(index, listItems, hasMaxi())
      ? 0
      : calculateOffset({ index, listItems, totalItemsHeight: sumHeights(listItems), headerHeight })

  /** Keeps the focused rail in its place when the page grows or shrinks around it. */
  const follow = () => {
    if (focusedIndex !== undefined) moveTo(getOffset(focusedIndex))
  }

  const updateItem = (index: number, height: number, isEmpty: boolean): void => {
    const item = listItems.find(item => item.index === index)
    if (!item) return
    Object.assign(item, { height, isEmpty })
    follow()
  }

  return {
    /** Returns the rail's slot number. `position` is its place on the page: a rail may appear between two others. */
    registerItem(height: number, isEmpty: boolean, position = listItems.length): number {
      const index = listItems.length
      listItems.push({ index, height, isEmpty, position })
      listItems.sort((a, b) => a.position - b.position)
      follow()
      return index
    },
    /** The slot stays, empty, so that its number is never given out again. */
    unregisterItem(index: number): void {
      if (index === focusedIndex) focusedIndex = undefined
      updateItem(index, 0, true)
    },
    updateItem,
    scrollToIndex(index: number): void {
      focusedIndex = index
      follow()
    },
    scrollToTop(): void {
      focusedIndex = undefined
      moveTo(0)
    },
    onHeaderLayout({ nativeEvent: { layout } }: LayoutChangeEvent): void {
      // A covered screen reports a height of 0.
      if (!layout.height) return
      headerHeight = layout.height
      follow()
    },
  }
}

export type PageLayoutHandlers = ReturnType<typeof createPageLayout>
