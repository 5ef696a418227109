import { appStore, type Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { memo, useDeferredValue } from 'react'
import { StyleSheet } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { dip } from '@/platform/device'
import { isPurchasedAsset } from '@/programmes/assetPredicates'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { getSlideTransition, KEPT_LAYER, SlidingRow } from '@/ui/focusableList/SlidingRow'
import { font400, font700 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { ensureTwoDigits } from '@/utils/numbers'
import { CHANNEL_EXTRA_OFFSET, CHANNEL_OFFSET, TEXT_SHADOW, ZAPPER_CHANNELS_BEFORE_SELECTED } from '../constants'
import { ChannelLogo } from './ChannelLogo'
import { getChannelLogoUrl } from './posters'

export const SLIDE = getSlideTransition(200)
const JUMP = getSlideTransition(0)

const RowContent = observer(({ channel, isSelected }: { channel: Linear; isSelected: boolean }) => {
  const isPurchased = isPurchasedAsset(channel)
  const hasLongNumbers = Number(appStore.rootStore?.zapper?.channelNumberLength) > 3
  return (
    <>
      <FastView
        style={hasLongNumbers ? styles.longNumberBox : styles.numberBox}
        testID={isSelected ? 'zapperChannel' : undefined}
      >
        {isPurchased ? (
          <FastText numberOfLines={1} style={isSelected ? styles.selectedNumber : styles.number}>
            {ensureTwoDigits(String(channel.channelNumber))}
          </FastText>
        ) : (
          <Icon name="shoppingCartRound" />
        )}
      </FastView>
      <ChannelLogo url={getChannelLogoUrl(channel.data.images)} />
      {isPurchased && channel.isFavorite ? <Icon name="favorite" style={styles.favorite} /> : null}
    </>
  )
})

interface RowProps {
  channel: Linear
  /** The row's place in the strip, which a step doesn't change. */
  slot: number
  /** -1 above the bar, 0 in it, 1 below it. */
  side: number
}

/** A step renders only the two rows that enter and leave the bar. Their numbers change once the slide has started. */
const Row = memo(({ channel, slot, side }: RowProps) => {
  const translateY = CHANNEL_OFFSET * slot + CHANNEL_EXTRA_OFFSET * side
  // In a short list a row goes from one end to the other, and must not slide across the bar.
  const isWrapping = useLatest(slot).current !== slot
  const isSelected = useDeferredValue(side === 0)
  return (
    <SlidingRow style={[KEPT_LAYER, styles.row, isWrapping ? JUMP : SLIDE, { transform: [{ translateY }] }]}>
      <RowContent channel={channel} isSelected={isSelected} />
    </SlidingRow>
  )
})

interface ZapperChannelsListItemProps {
  channel: Linear
  /** The row's place in the window, from the top. */
  index: number
  /** How far the strip around the row has moved up. A row itself moves only when it passes the bar. */
  scrolledRows?: number
}

export const ZapperChannelsListItem = memo(({ channel, index, scrolledRows = 0 }: ZapperChannelsListItemProps) => {
  const distance = index - ZAPPER_CHANNELS_BEFORE_SELECTED
  return <Row channel={channel} slot={distance + scrolledRows} side={Math.sign(distance)} />
})

const styles = StyleSheet.create({
  row: { position: 'absolute', top: dip(100), left: dip(20), flexDirection: 'row', alignItems: 'center' },
  numberBox: { width: dip(60) },
  longNumberBox: { width: dip(80) },
  number: { ...font400(29, COLORS.light70), ...TEXT_SHADOW },
  selectedNumber: font700(30, COLORS.grayscale6),
  favorite: { marginLeft: dip(15) },
})
