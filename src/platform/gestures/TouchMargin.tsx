interface TouchMarginProps {
  /** In points, on each side. */
  size: number
}

/** On devices `hitSlop` extends a touch target. */
export const TouchMargin = (_props: TouchMarginProps) => null
