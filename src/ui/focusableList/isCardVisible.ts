interface CardPlace {
  index: number
  focusedItemIndex: number
  itemsFitInScreen: number
  dataSize: number
}

/** Only the items up to one screen after the focus are rendered. */
export const getRenderedCount = ({ focusedItemIndex, itemsFitInScreen, dataSize }: Omit<CardPlace, 'index'>): number =>
  Math.min(dataSize, focusedItemIndex + itemsFitInScreen + 2)

export const isCardVisible = (place: CardPlace): boolean => place.index < getRenderedCount(place)
