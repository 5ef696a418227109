import { IMAGE_TYPES, type ImageTypeName, ratioOf } from '../catalogue/mediaTypes'
import type { CategorySettings, Screen } from './Category'

type Shape = 'landscape' | 'poster' | 'square'

const TYPES: Record<Shape, ImageTypeName> = { landscape: '16x9', poster: '2x3', square: '1x1' }

/** Image heights of cards; the width follows from the ratio. */
const HEIGHTS: Record<Screen, Record<Shape, number>> = {
  television: { landscape: 200, poster: 378, square: 200 },
  handheld: { landscape: 118, poster: 192, square: 96 },
}

/** On a television, four or six cards of these heights fill a row of a full-page grid. */
const TELEVISION_GRID_HEIGHTS: Record<Shape, number> = { landscape: 234, poster: 406, square: 271 }

export const imageTypeId = (name: ImageTypeName) => IMAGE_TYPES.find(({ systemName }) => systemName === name)?.id

/** Card settings of a rail. */
export const cards = (screen: Screen, shape: Shape): CategorySettings => ({
  asset_presentation_ratio: [ratioOf(TYPES[shape])],
  asset_presentation_image_type: imageTypeId(TYPES[shape]),
  asset_image_height: HEIGHTS[screen][shape],
})

/** Card settings of a full-page grid, with smaller heights for phones and small tablets. */
export const gridCards = (screen: Screen, shape: Shape): CategorySettings => {
  const height = screen === 'television' ? TELEVISION_GRID_HEIGHTS[shape] : HEIGHTS[screen][shape]
  return {
    ...cards(screen, shape),
    asset_image_height: height,
    image_height: screen === 'television' ? height : Math.round(height * 1.25),
    image_height_medium: height,
    image_height_compact: Math.round(height * 0.8),
  }
}
