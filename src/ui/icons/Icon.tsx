import { memo, useMemo } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '../colors'
import { VectorPicture } from '../port/VectorPicture'
import { type IconName, icons } from './icons'
import type { Picture } from './pictures'

/** The stroke width, in the units of a picture's view box. */
const PEN_WIDTH = 1.75

const DEFAULT_FIELD: NonNullable<Picture['field']> = [24, 24]

export interface IconProps {
  name: IconName
  /** Can change the size, the tint colour and the place. */
  style?: StyleProp<ImageStyle>
  /** Has no effect: vector icons never fade in. */
  noFade?: boolean | undefined
}

/** One of the application's own pictures, at its design size. */
export const Icon = memo(({ name, style }: IconProps) => {
  const { picture, width, height } = icons[name]
  const [fieldWidth, fieldHeight] = picture.field ?? DEFAULT_FIELD
  const { color, box } = useMemo(() => {
    const { tintColor = COLORS.grayscale6, ...rest } = StyleSheet.flatten([
      { width: dip(width), height: dip(height) },
      style,
    ])
    return { color: tintColor as string, box: rest as ViewStyle }
  }, [width, height, style])
  return (
    <VectorPicture
      width={fieldWidth}
      height={fieldHeight}
      line={picture.line}
      solid={picture.solid}
      faint={picture.faint}
      strokeWidth={PEN_WIDTH}
      color={color}
      style={box}
    />
  )
})
