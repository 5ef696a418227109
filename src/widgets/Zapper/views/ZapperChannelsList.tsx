import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import { useDeferredValue, useLayoutEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { KEPT_LAYER, SlidingRow } from '@/ui/focusableList/SlidingRow'
import { CHANNEL_OFFSET, ZAPPER_CHANNELS_BEFORE_SELECTED, ZAPPER_VISIBLE_CHANNELS } from '../constants'
import { countChannelsBefore, getStep, getVisibleChannels } from './getVisibleChannels'
import { SLIDE, ZapperChannelsListItem } from './ZapperChannelsListItem'

/** The steps down, less those up, since the list has mounted. */
const useScrolledRows = (index: number, channelCount: number): number => {
  const shown = useRef({ index, rows: 0 })
  const rows = shown.current.rows + getStep(shown.current.index, index, channelCount)
  useLayoutEffect(() => {
    shown.current = { index, rows }
  }, [index, rows])
  return rows
}

/**
 * The window follows a step after its paint: the rows that it gains and loses lie outside the screen. `lag` is the step
 * that it is behind.
 */
const useWindowCentre = (index: number, channelCount: number) => {
  const settledIndex = useDeferredValue(index)
  const lag = channelCount > ZAPPER_VISIBLE_CHANNELS ? getStep(settledIndex, index, channelCount) : 0
  return { centre: lag === 0 ? index : settledIndex, lag }
}

export const ZapperChannelsList = observer(({ selectedChannelIndex }: { selectedChannelIndex: number }) => {
  const channels = appStore.rootStore?.zapper?.tvChannels ?? []
  const { centre, lag } = useWindowCentre(selectedChannelIndex, channels.length)
  const firstIndex = ZAPPER_CHANNELS_BEFORE_SELECTED - countChannelsBefore(channels.length) - lag
  const scrolledRows = useScrolledRows(selectedChannelIndex, channels.length)
  return (
    <SlidingRow
      style={[KEPT_LAYER, styles.strip, SLIDE, { transform: [{ translateY: -CHANNEL_OFFSET * scrolledRows }] }]}
    >
      {getVisibleChannels(channels, centre).map((channel, position) => (
        <ZapperChannelsListItem
          key={channel.id}
          channel={channel}
          index={firstIndex + position}
          scrolledRows={scrolledRows}
        />
      ))}
    </SlidingRow>
  )
})

const styles = StyleSheet.create({ strip: { position: 'absolute', inset: 0 } })
