interface Slide {
  index: number
  dataSize: number
  itemsFitInScreen: number
  /** The distance from one item's start to the next one's. */
  step: number
  scrollOnLastVisibleItem: boolean
}

/** The row's offset for a focused index. It depends on the index alone, so a jump ends where single steps would. */
export const getSlideOffset = ({ index, dataSize, itemsFitInScreen, step, scrollOnLastVisibleItem }: Slide): number => {
  const stepsToSlide = scrollOnLastVisibleItem
    ? index - itemsFitInScreen + 2
    : Math.min(index, dataSize - itemsFitInScreen + 1)
  return stepsToSlide > 0 ? -step * stepsToSlide : 0
}
