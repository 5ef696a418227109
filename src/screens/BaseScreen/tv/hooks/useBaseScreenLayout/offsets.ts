import { dip } from '@/platform/device'
import { SCREEN_HEIGHT } from '@/widgets/TopMenu/constants'

export const RAILS_LIST_TOP_PADDING_WHILE_SCROLLING = dip(230)

export interface ListItem {
  /** The slot number that the rail got when it registered. */
  index: number
  height: number
  isEmpty: boolean
}

export const sumHeights = (items: readonly ListItem[]): number =>
  items.reduce((total, item) => total + (item.isEmpty ? 0 : item.height), 0)

interface OffsetRequest {
  index: number
  /** From the top of the page down. */
  listItems: readonly ListItem[]
  totalItemsHeight: number
  headerHeight: number
}

/** The column's translation that brings a rail to the resting height, or as near as the end of the page allows. */
export const calculateOffset = ({ index, listItems, totalItemsHeight, headerHeight }: OffsetRequest): number => {
  const position = listItems.findIndex(item => item.index === index)
  const above = sumHeights(listItems.slice(0, position < 0 ? index : position))
  const space = SCREEN_HEIGHT - headerHeight
  const limit = space > totalItemsHeight ? -totalItemsHeight : space - totalItemsHeight
  return Math.max(limit, RAILS_LIST_TOP_PADDING_WHILE_SCROLLING - headerHeight - above)
}

export const isItemFirstOnScreen = (index: number, listItems: readonly ListItem[], withMaxi: boolean): boolean =>
  !withMaxi && listItems.find(item => !item.isEmpty)?.index === index
