import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { FastGradient } from '@/ui/port/FastGradient'
import { FAST_TEXT_ELLIPSIZE_MODE, LINEAR_GRADIENT_COLOR, NUMBER_OF_LINES } from './constants'
import { type MosaicColumnProps, useMosaicColumn } from './useMosaicColumn'

/** One tile, over its channel's place in the picture. */
export const MosaicColumn = memo((props: MosaicColumnProps) => {
  const { tileStyle, title, ...focusable } = useMosaicColumn(props)
  return (
    <>
      <FastGradient colors={LINEAR_GRADIENT_COLOR} style={[tileStyle, styles.caption]}>
        <FastText numberOfLines={NUMBER_OF_LINES} ellipsizeMode={FAST_TEXT_ELLIPSIZE_MODE} style={styles.title}>
          {title}
        </FastText>
      </FastGradient>
      <FocusableView {...focusable} style={tileStyle} testID={`mosaicTile-${focusable.focusableId.id}`} />
    </>
  )
})

const styles = StyleSheet.create({
  caption: { justifyContent: 'flex-end', padding: dip(20) },
  title: font400(30, COLORS.grayscale6),
})
