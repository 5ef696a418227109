import { useLayoutEffect, useRef } from 'react'
import type { Animated } from 'react-native'
import { isTV } from '@/platform/device'
import { toViewProps } from '@/platform/elementProps'
import { KEPT_LAYER } from '../focusableList/SlidingRow'
import { slideElement, stopSlide } from '../focusableList/slideElement'
import { getCurrentGlide } from './glide.web'
import type { TranslatedViewProps } from './TranslatedViewProps'

/** The library's own views read a value this way; its types leave the method out. */
const readValue = (value: Animated.Value) => (value as Animated.Value & { __getValue(): number }).__getValue()

/** Writes to the element directly. In the browser `Animated.View` renders again for every frame. */
export const TranslatedView = ({ style: [style, { transform, ...rest }], children }: TranslatedViewProps) => {
  const element = useRef<HTMLDivElement>(null)
  const [move] = transform
  const property = 'translateX' in move ? 'translateX' : 'translateY'
  const translation = 'translateX' in move ? move.translateX : move.translateY

  useLayoutEffect(() => {
    const view = element.current
    if (!view) return
    let shown = readValue(translation)
    view.style.transform = `${property}(${shown}px)`
    const listener = translation.addListener(({ value }) => {
      view.style.transform = `${property}(${value}px)`
      const glide = getCurrentGlide()
      if (glide) slideElement(view, { property, from: shown, to: value, durationMs: glide.durationMs }, glide.startedAt)
      else stopSlide(view)
      shown = value
    })
    return () => translation.removeListener(listener)
  }, [property, translation])

  // A finger moves it in every frame. On television it mostly jumps, and each layer makes all frames dearer.
  return (
    <div ref={element} {...toViewProps([!isTV && KEPT_LAYER, style, rest])}>
      {children}
    </div>
  )
}
