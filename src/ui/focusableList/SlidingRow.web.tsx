import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import type { CSSStyle } from 'react-native-reanimated'
import { toViewProps } from '@/platform/elementProps'
import { type Slide, slideElement, stopSlide } from './slideElement'

interface SlidingRowProps {
  style?: (CSSStyle<ViewStyle> | ViewStyle)[]
  children?: ReactNode
}

interface Motion {
  transform?: Partial<Record<Slide['property'], number>>[]
  transitionDuration?: number
}

const PROPERTIES = ['translateX', 'translateY', 'scale', 'scaleX'] as const

/** Slides to each new transform of its style, which is a single translation or scale. */
export const SlidingRow = ({ style = [], children }: SlidingRowProps) => {
  const { transform: [move] = [], transitionDuration: durationMs }: Motion = Object.assign({}, ...style)
  const property = PROPERTIES.find(name => move?.[name] !== undefined)
  const to = property && move?.[property]

  const element = useRef<HTMLDivElement>(null)
  const shown = useRef(to)
  useLayoutEffect(() => {
    const from = shown.current
    shown.current = to
    if (!element.current || !property || from === undefined || to === undefined || from === to) return
    if (durationMs) slideElement(element.current, { property, from, to, durationMs })
    else stopSlide(element.current)
  }, [property, to, durationMs])

  return (
    <div ref={element} {...toViewProps([style, styles.noTransition])}>
      {children}
    </div>
  )
}

export const getSlideTransition = (durationMs: number): CSSStyle<ViewStyle> => ({ transitionDuration: durationMs })

// React Native's types lack the browser-only styles.
const styles = StyleSheet.create({
  noTransition: { transitionDuration: '0s' } as ViewStyle,
  layer: { willChange: 'transform' } as ViewStyle,
})

/** Spares a view from being rasterised again when its slide starts and ends. The home page is faster without it. */
export const KEPT_LAYER = styles.layer
