/*
 * Describes what a page hands to its television grid: the rail's data, the measures, and the state
 * and handlers for focus and scrolling.
 */
import type { RailItem, RailStoreV2 } from '@integration'
import type { Theme } from '@/ui/theme/Theme'
import type { VisibilityHandler } from '../../rails/useRailItemVisibilityChange'
import type { GridDimensions } from '../geometry'
import type { GridLayoutHandlers } from '../useGridLayout'
import type { GridFocusManager } from './GridFocusManager'

export interface GridProps {
  /**
   * `focusManager` and `layoutHandlers` have to be built from these same dimensions, or the
   * highlight and the scrolling would no longer match the cards' places.
   */
  dimensions: GridDimensions
  items: readonly RailItem[]
  storeSubtype: string | undefined
  onItemVisibilityChange: VisibilityHandler
  layoutHandlers: GridLayoutHandlers
  focusManager: GridFocusManager
  store: RailStoreV2
  theme: Theme
  /** The grid takes the focus when it appears. True by default. */
  requestFocus?: boolean | undefined
}
