import type { ViewStyle } from 'react-native'
import { toViewProps } from '@/platform/elementProps'
import { createStyleCache } from '../createStyleCache'
import type { FastGradientProps } from './FastGradientProps'

// React Native's types lack the browser-only styles.
const getBackground = createStyleCache(
  (side: string, from: string, to: string) =>
    ({ backgroundImage: `linear-gradient(to ${side}, ${from}, ${to})` }) as ViewStyle,
)

/** A CSS gradient. The library's measures itself and then renders a second time. */
export const FastGradient = ({ colors: [from, to], horizontal, style, testID, children }: FastGradientProps) => {
  const background = getBackground(horizontal ? 'right' : 'bottom', from, to)
  return (
    <div data-testid={testID} {...toViewProps([style, background])}>
      {children}
    </div>
  )
}
