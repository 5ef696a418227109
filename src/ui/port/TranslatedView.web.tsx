import { useLayoutEffect, useRef } from 'react'
import { type Animated, StyleSheet, type ViewStyle } from 'react-native'
import { toViewProps } from '../../platform/elementProps'
import type { TranslatedViewProps } from './TranslatedViewProps'

/** The library's own views read a value this way; its types leave the method out. */
const readValue = (value: Animated.Value) => (value as Animated.Value & { __getValue(): number }).__getValue()

/** Writes to the element directly. In the browser `Animated.View` renders again for every frame. */
export const TranslatedView = ({ style: [style, { transform, ...rest }], children }: TranslatedViewProps) => {
  const element = useRef<HTMLDivElement>(null)
  const [move] = transform
  const [name, translation] = 'translateX' in move ? ['translateX', move.translateX] : ['translateY', move.translateY]

  useLayoutEffect(() => {
    const apply = ({ value }: { value: number }) => {
      if (element.current) element.current.style.transform = `${name}(${value}px)`
    }
    apply({ value: readValue(translation) })
    const listener = translation.addListener(apply)
    return () => translation.removeListener(listener)
  }, [name, translation])

  return (
    <div ref={element} {...toViewProps([styles.layer, style, rest])}>
      {children}
    </div>
  )
}

const styles = StyleSheet.create({ layer: { willChange: 'transform' } as ViewStyle })
