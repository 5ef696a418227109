import type { PanAreaProps } from './Pan'

/** A keyboard has no touch surface. */
export const PanArea = ({ children }: PanAreaProps) => children
