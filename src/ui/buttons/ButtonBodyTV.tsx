import { type ReactNode, useMemo } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { FadeInView } from '../animation/FadeInView'
import { FastText } from '../FastText'
import { Spinner } from '../Spinner'
import type { Theme } from '../theme/Theme'

interface ButtonBodyTVProps {
  theme: Theme
  title?: string | undefined
  titleStyle: StyleProp<TextStyle>
  numberOfLines?: number | undefined
  link?: boolean | undefined
  loading?: boolean | undefined
  isHighlighted: boolean
  containerStyle?: StyleProp<ViewStyle>
  highlightStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /** Between the highlight and the title's row. */
  children?: ReactNode
  icon?: ReactNode
}

/** The content of both television buttons. */
export const ButtonBodyTV = ({
  theme: { btnBackgroundColor, btnBackgroundColorUnfocused },
  title,
  titleStyle,
  numberOfLines,
  link,
  loading,
  isHighlighted,
  containerStyle,
  highlightStyle,
  contentStyle,
  children,
  icon,
}: ButtonBodyTVProps) => {
  const bodyStyle = useMemo(
    () => [styles.body, !link && { backgroundColor: btnBackgroundColorUnfocused }, containerStyle],
    [link, btnBackgroundColorUnfocused, containerStyle],
  )
  const layerStyle = useMemo(() => {
    const { borderRadius = styles.body.borderRadius } = StyleSheet.flatten(containerStyle) ?? {}
    return [StyleSheet.absoluteFill, { backgroundColor: btnBackgroundColor, borderRadius }, highlightStyle]
  }, [btnBackgroundColor, containerStyle, highlightStyle])
  const rowStyle = useMemo(() => [styles.row, contentStyle, loading && styles.hidden], [contentStyle, loading])

  return (
    <View style={bodyStyle}>
      {isHighlighted ? <FadeInView style={layerStyle} /> : null}
      {children}
      <View style={rowStyle}>
        {icon}
        {title ? (
          <FastText style={titleStyle} numberOfLines={numberOfLines}>
            {title}
          </FastText>
        ) : null}
      </View>
      {loading ? (
        <View style={styles.overlay}>
          <Spinner />
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: dip(70),
    paddingHorizontal: dip(60),
    borderRadius: dip(4),
  },
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  hidden: { opacity: 0 },
  overlay: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', elevation: 10 },
})
