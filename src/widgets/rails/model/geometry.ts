/*
 * Works out how large a rail's card images are, how much height the rail needs besides them, and
 * how many cards fit on the screen. In `useDimensions`, `getRailSize` turns the store's numbers
 * into sizes, an extra height is chosen, and `useRailDimensions` wraps both in a memoized record.
 * `calculateRailTotalHeight` takes such a record and adds the spacing between rails.
 */
import type { RailStoreV2 } from '@integration'
import { useMemo } from 'react'
import { deviceSelect, dip, isTV, SCREEN_WIDTH_TV, useMobileScreenDimensions } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import type { CardImageDimensions } from '../../Card/CardData'
import {
  PADDING_LEFT,
  RAIL_EXTRA_HEIGHT_GENERIC_PARAMETERS_TV,
  SPACING_BETWEEN_RAILS,
  VERTICAL_RAIL_INITIAL_RENDER_COUNT,
} from './constants'

const DEFAULT_CARD_WIDTH = 320
const DEFAULT_RAIL_HEIGHT = 180
/** The theme font size at which a dynamic height is taken as it stands. */
const REFERENCE_FONT_SIZE = isTV ? 25 : 15

export interface RailDimensionsRecord {
  cardImageDimensions: CardImageDimensions
  /** For the rail's title and the texts under its cards. */
  extraHeight: number
}

type RailSize = Pick<RailStoreV2, 'itemDefaultWidth' | 'railHeight'>

/**
 * Each number falls back to its default on its own if it is zero or negative: a width of 200 with
 * a height of 0 gives `dip(200)` and `dip(180)`.
 */
export const getRailSize = ({ itemDefaultWidth, railHeight }: RailSize) => ({
  itemWidth: dip(itemDefaultWidth > 0 ? itemDefaultWidth : DEFAULT_CARD_WIDTH),
  railHeight: dip(railHeight > 0 ? railHeight : DEFAULT_RAIL_HEIGHT),
})

interface ExtraHeight {
  fixed?: number
  /** Grows with the theme's font size. */
  dynamic?: number
}

interface ExtraHeights {
  tv?: ExtraHeight
  tablet?: ExtraHeight
  mobile?: ExtraHeight
  theme: Theme
}

export const computeExtraHeight = ({ tv, tablet, mobile, theme }: ExtraHeights): number => {
  // A device without an entry gets 0. On television, `fixed` 35 and `dynamic` 106 at font size 50
  // come to 106 * 50 / 25 + 35 = 247, leaving `dip` aside.
  const { fixed = 0, dynamic = 0 } = deviceSelect({ tv, tablet, phone: mobile }) ?? {}
  return (dip(dynamic) * theme.fontSize) / REFERENCE_FONT_SIZE + dip(fixed)
}

/**
 * Phones and tablets have no entry here, so their generic extra height is 0.
 */
export const getRailExtraHeightGeneric = (theme: Theme): number =>
  computeExtraHeight({ tv: RAIL_EXTRA_HEIGHT_GENERIC_PARAMETERS_TV, theme })

export const calculateRailTotalHeight = ({ cardImageDimensions, extraHeight }: RailDimensionsRecord): number =>
  cardImageDimensions.height + extraHeight + SPACING_BETWEEN_RAILS

/** A card that is only partly visible counts. */
export const getCardsFitToScreenTv = (cardWidth: number, spacing: number): number =>
  Math.ceil((SCREEN_WIDTH_TV - PADDING_LEFT) / (cardWidth + spacing))

export const useCardsFitToScreenMobile = (cardWidth: number, spacing: number, vertical = false): number => {
  // Read even for a vertical rail, which ignores it, because hooks must run in the same order at
  // each render.
  const { width } = useMobileScreenDimensions()
  return vertical ? VERTICAL_RAIL_INITIAL_RENDER_COUNT : Math.ceil(width / (cardWidth + spacing))
}

/** The same record for as long as the numbers stay the same. */
export const useRailDimensions = (width: number, height: number, extraHeight: number): RailDimensionsRecord =>
  useMemo(() => ({ cardImageDimensions: { width, height }, extraHeight }), [width, height, extraHeight])

interface DimensionSources {
  railStore: RailSize
  /** Replaces the generic extra height. */
  extraHeight?: number | undefined
  theme?: Theme | undefined
}

/**
 * An `extraHeight` of 0 counts as not given; if the theme is missing too, the result is 0.
 */
export const useDimensions = ({ railStore, extraHeight, theme }: DimensionSources): RailDimensionsRecord => {
  const { itemWidth, railHeight } = getRailSize(railStore)
  return useRailDimensions(itemWidth, railHeight, extraHeight || (theme ? getRailExtraHeightGeneric(theme) : 0))
}
