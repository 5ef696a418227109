import type { ViewStyle } from 'react-native'
import { toViewProps } from '@/platform/elementProps'
import { createStyleCache } from '../createStyleCache'
import type { SharedLogoProps } from './SharedLogoProps'

// React Native's types lack the browser-only styles.
const getBackground = createStyleCache(
  (uri: string) =>
    ({
      backgroundImage: `url(${CSS.escape(uri)})`,
      backgroundPosition: 'center',
      backgroundRepeat: 'no-repeat',
      backgroundSize: 'contain',
    }) as ViewStyle,
)

/** A class with a background. An `img` would ask for its picture and fire events each time that it is mounted. */
export const SharedLogo = ({ uri, style }: SharedLogoProps) => <div {...toViewProps([getBackground(uri), style])} />
