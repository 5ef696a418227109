interface CardPlace {
  index: number
  focusedItemIndex: number
  itemsFitInScreen: number
  dataSize: number
}

/** Only the items up to one screen after the focus are rendered. */
export const isCardVisible = ({ index, focusedItemIndex, itemsFitInScreen, dataSize }: CardPlace): boolean =>
  index < Math.min(dataSize, focusedItemIndex + itemsFitInScreen + 2)
