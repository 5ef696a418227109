import type { FastViewProps } from './FastViewProps'

/** A gradient of two colours, from top to bottom unless it is horizontal. */
export interface FastGradientProps extends FastViewProps {
  colors: readonly [string, string]
  horizontal?: boolean | undefined
}
