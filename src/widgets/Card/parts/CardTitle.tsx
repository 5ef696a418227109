import { memo, type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextLayoutEvent, type TextStyle } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { styleHelpers } from '@/ui/styleHelpers'
import { RAIL_CARD_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import type { TitleIconName } from '../CardData'
import { tvOrMobile } from '../constants'

export interface CardTitleProps {
  theme: Theme
  /** Follows the text, centred on its first line. */
  icon?: TitleIconName | undefined
  numberOfLines?: number | undefined
  onNumberOfLinesMeasured?: ((lines: number) => void) | undefined
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

export const CardTitle = memo((props: CardTitleProps) => {
  const { theme, icon, numberOfLines = 1, onNumberOfLinesMeasured, style, children } = props
  const font = font400(theme.fontSize * RAIL_CARD_TITLE_SCALE, theme.textColor)
  const [measured, setMeasured] = useState<{
    title: ReactNode
    widest: TextLayoutEvent['nativeEvent']['lines'][number]
  }>()
  const wrapped = measured?.title === children ? measured?.widest : undefined
  // A text that wraps is as wide as its card, which would take the icon away from the lines.
  const needsWidth = icon && numberOfLines > 1
  const onTextLayout = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    onNumberOfLinesMeasured?.(lines.length)
    if (!needsWidth || wrapped || lines.length < 2) return
    setMeasured({
      title: children,
      widest: lines.reduce((widest, line) => (line.width > widest.width ? line : widest)),
    })
  }
  const text = (
    <FastText
      numberOfLines={numberOfLines}
      onTextLayout={onNumberOfLinesMeasured || needsWidth ? onTextLayout : undefined}
      style={[font, icon && styles.shrinking, wrapped && { maxWidth: Math.ceil(wrapped.width) + 1 }, style]}
    >
      {children}
    </FastText>
  )
  if (!icon) return text
  return (
    <FastView style={styleHelpers.inline}>
      {text}
      <FastView style={[styles.iconBox, { height: font.lineHeight }, wrapped?.text.endsWith(' ') && styles.afterSpace]}>
        <Icon name={icon} style={iconStyles[icon]} />
      </FastView>
    </FastView>
  )
})

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  iconBox: { marginHorizontal: 5, justifyContent: 'center' },
  /** The measured line ends with the space at which it wraps. */
  afterSpace: { marginStart: -tvOrMobile(4, 0) },
})

const tintColor = COLORS.recordRed

const iconStyles = StyleSheet.create({
  record: { width: tvOrMobile(24, 10), height: tvOrMobile(24, 10), tintColor },
  recordSeries: { width: tvOrMobile(44, 18), height: tvOrMobile(24, 10), tintColor },
  mosaicIcon: { width: tvOrMobile(64, 0), height: tvOrMobile(30, 0), tintColor },
  googlePlayLogo: { width: dip(60), height: dip(69), tintColor },
  googlePlayGamesLogo: { width: dip(61), height: dip(69), tintColor },
})
