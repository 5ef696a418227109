/*
 * Draws one cell of the channel column: a number or a shopping cart, then a logo or a title, and
 * possibly a favourite mark. The content is shared by both platforms, while the styles and the
 * wrapper differ: a plain view on television, a pressable one elsewhere. Away from television the
 * cell also tells the guide store when it appears and disappears.
 */
import type { Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { EPG_CHANNEL_HEIGHT, EPG_CHANNEL_WIDTH } from '@/guide/geometry'
import { dip, isTV } from '@/platform/device'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { TV_SAFE_AREA } from '@/ui/layout'
import { FastView } from '@/ui/port/FastView'
import { ensureTwoDigits } from '@/utils/numbers'
import { onChannelPress } from '../mobile/gridDrag'
import { ChannelLogo, getLogoUrl } from './ChannelLogo'

interface EPGChannelListItemProps {
  channel: Linear
  /**
   * Permits the mark; it shows only if the channel is a favourite as well.
   */
  presentFavoriteIndicator: boolean
}

export const EPGChannelListItem = observer(({ channel, presentFavoriteIndicator }: EPGChannelListItemProps) => {
  // The cleanup holds the channel it was made for. If the cell is given another channel, React
  // first reports the old one as hidden and then the new one as visible, so the calls stay paired.
  useEffect(() => {
    // On television the store prepares the rows around the selection.
    if (isTV) return
    epgStore.setChannelVisibility(channel, true)
    return () => epgStore.setChannelVisibility(channel, false)
  }, [channel])

  // Without a picture in the 16x9 format this is undefined, and the title takes the logo's place.
  const logoUrl = getLogoUrl(channel)
  const style = [styles.cell, { backgroundColor: epgStore.channelBackgroundColor }]
  const content = (
    <>
      {isPurchasedAsset(channel) ? (
        <FastText style={styles.number}>{ensureTwoDigits(String(channel.data.channelNumber ?? ''))}</FastText>
      ) : (
        <Icon name="shoppingCartRound" style={styles.cart} />
      )}
      {logoUrl ? (
        <ChannelLogo url={logoUrl} style={styles.logo} />
      ) : (
        <FastText numberOfLines={1} style={styles.title}>
          {channel.data.title}
        </FastText>
      )}
      {presentFavoriteIndicator && channel.isFavorite ? <Icon name="favorite" style={styles.favorite} /> : null}
    </>
  )
  // Here the cell has no press handler of its own; the remote control's keys are handled outside
  // it.
  if (isTV)
    return (
      <FastView testID="epgChannel" style={style}>
        {content}
      </FastView>
    )
  return (
    <Pressable
      testID="epgChannel"
      role="button"
      aria-label={channel.data.title}
      style={style}
      onPress={() => onChannelPress(channel)}
    >
      {content}
    </Pressable>
  )
})

/**
 * Shared by both style sheets, so that a cell is as large as the column and row geometry expects.
 */
const size = { width: EPG_CHANNEL_WIDTH, height: EPG_CHANNEL_HEIGHT }

/**
 * On television the logo and the title are positioned from the same left edge, so the width of the
 * number can't shift them. Elsewhere the number or the cart sits in the lower left corner and the
 * favourite mark in the lower right.
 */
const styles = isTV
  ? StyleSheet.create({
      cell: { ...size, flexDirection: 'row', alignItems: 'center', paddingLeft: TV_SAFE_AREA.horizontal },
      number: font400(29, COLORS.grayscale6),
      cart: {},
      logo: { position: 'absolute', left: dip(160), width: dip(95), height: dip(51) },
      title: { ...font400(24, COLORS.grayscale6), position: 'absolute', left: dip(160), width: dip(100) },
      favorite: { position: 'absolute', left: dip(62), width: dip(20), height: dip(20) },
    })
  : StyleSheet.create({
      cell: { ...size, alignItems: 'center', paddingTop: 4 },
      number: { ...font400(9, COLORS.grayscale6), position: 'absolute', left: 5, bottom: 3 },
      cart: { position: 'absolute', left: 5, bottom: 3, width: 12, height: 12 },
      logo: { width: 43, height: 28 },
      title: { ...font400(11, COLORS.grayscale6), marginTop: 7, paddingHorizontal: 3 },
      favorite: { position: 'absolute', right: 5, bottom: 4, width: 9, height: 9 },
    })
