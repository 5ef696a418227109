import { toViewProps } from '../../platform/elementProps'
import type { FastGradientProps } from './FastGradientProps'

/** A CSS gradient. The library's measures itself and then renders a second time. */
export const FastGradient = ({ colors: [from, to], horizontal, style, testID, children }: FastGradientProps) => {
  const backgroundImage = `linear-gradient(to ${horizontal ? 'right' : 'bottom'}, ${from}, ${to})`
  return (
    <div data-testid={testID} {...toViewProps([style, { backgroundImage }])}>
      {children}
    </div>
  )
}
