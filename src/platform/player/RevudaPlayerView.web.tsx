import { useEffect } from 'react'
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native'
import { surface } from './surface'

const placeSurface = ({ nativeEvent: { layout } }: LayoutChangeEvent): void =>
  surface.place({ left: layout.x, top: layout.y, width: layout.width, height: layout.height })

/** An empty view whose frame the page's video element takes. Its parent must fill the screen. */
export const RevudaPlayerView = ({ style }: Pick<ViewProps, 'style'>) => {
  useEffect(() => () => surface.place(undefined), [])
  // The key: the browser reports a change of size, but not a move.
  return <View key={JSON.stringify(style)} style={style} onLayout={placeSurface} />
}
