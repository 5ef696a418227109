/*
 * Shows the title of what is playing on up to two lines, with a badge beside it for a mosaic.
 * useTitle takes it from the mosaic's chosen stream or from the store's metas, and falls back to
 * the hero programme. Without a title, a placeholder one text line high keeps the place.
 */
import { Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { getProgramTitle } from '@/programmes/programTexts'
import { FastText } from '@/ui/FastText'
import { font600, font700 } from '@/ui/fonts'
import { MosaicBadge } from '@/ui/icons/MosaicBadge'
import { Placeholder } from '@/ui/placeholders'
import { MAXI_TITLE_SCALE } from '@/ui/textScales'
import type { MaxiPartProps } from './MaxiPartProps'

/**
 * Subtitle uses the same limit, so both texts wrap or end at the same width.
 */
export const TITLE_MAX_WIDTH = isTV ? '45%' : '100%'

export const useTitle = ({ theme, heroRailFirstProgram }: MaxiPartProps) => {
  const { isMosaic, mosaicAsset, metas } = playerStore
  // For a mosaic the title is that of mosaicAsset, because Subtitle shows metas.title below it.
  const title = isMosaic && mosaicAsset instanceof Program ? mosaicAsset.data.title : metas.title
  return {
    title: title ?? (heroRailFirstProgram && getProgramTitle(heroRailFirstProgram)),
    isMosaic,
    font: (isTV ? font600 : font700)(theme.fontSize * MAXI_TITLE_SCALE, theme.textColor),
  }
}

export const Title = observer((props: MaxiPartProps) => {
  const { title, isMosaic, font } = useTitle(props)
  if (!title) return <Placeholder style={{ width: TITLE_MAX_WIDTH, height: font.lineHeight }} />
  return (
    <View style={styles.row}>
      <FastText numberOfLines={2} style={[font, styles.text]} testID="maxiTitle">
        {title}
      </FastText>
      {isMosaic ? <MosaicBadge /> : null}
    </View>
  )
})

/**
 * The text may shrink, so that a long title leaves room for the badge in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: dip(12), maxWidth: TITLE_MAX_WIDTH },
  text: { flexShrink: 1 },
})
