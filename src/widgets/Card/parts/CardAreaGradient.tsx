import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { FastGradient } from '@/ui/port/FastGradient'
import type { Theme } from '@/ui/theme/Theme'
import { useGradient } from './useGradient'

interface CardAreaGradientProps {
  theme: Theme
  top?: boolean | undefined
  /** Shades the whole image, whatever `top` and `bottom` say. */
  center?: boolean | undefined
  bottom?: boolean | undefined
}

export const CardAreaGradient = memo(({ theme, top, center, bottom }: CardAreaGradientProps) => {
  const gradient = useGradient({ theme, top, bottom })
  // One view serves the whole image and its top, since a hero card changes between them with the focus.
  return (
    <>
      {center ? (
        <FastGradient colors={gradient.linearGradientColor} style={StyleSheet.absoluteFill} />
      ) : (
        top && <FastGradient colors={gradient.linearGradientTopColor} style={gradient.topStyle} />
      )}
      {bottom && !center && <FastGradient colors={gradient.linearGradientBottomColor} style={gradient.bottomStyle} />}
    </>
  )
})
