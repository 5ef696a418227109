interface Slide {
  index: number
  dataSize: number
  itemsFitInScreen: number
  /** From one item to the next. */
  step: number
  scrollOnLastVisibleItem: boolean
}

/**
 * Where the row slides to for an item. Each item has one place for its row, however the focus got there:
 * a leap to the end of a long list shows its item just as single steps do.
 */
export const getSlideOffset = ({ index, dataSize, itemsFitInScreen, step, scrollOnLastVisibleItem }: Slide): number => {
  const stepsToSlide = scrollOnLastVisibleItem
    ? index - itemsFitInScreen + 2
    : Math.min(index, dataSize - itemsFitInScreen + 1)
  return stepsToSlide > 0 ? -step * stepsToSlide : 0
}
