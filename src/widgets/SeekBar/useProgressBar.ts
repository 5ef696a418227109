import { useCallback, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/** The width of the view that gets `onLayout`; undefined before its first layout. */
export const useProgressBar = () => {
  const [width, setWidth] = useState<number>()
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width), [])
  return { width, onLayout }
}
