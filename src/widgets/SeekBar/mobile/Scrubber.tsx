/*
 * Lays a touch track over the bar and passes its drags and taps to useScurrberMobile, which turns
 * them into machine events. As an observer it switches touches on and off when playerStore
 * changes.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { TouchTrack } from '@/platform/gestures/TouchTrack'
import { playerStore } from '@/player/PlayerStore'
import { SCRUBBER_HEIGHT, type ScrubberProps, useScurrberMobile } from './useScurrberMobile'

/** The invisible area over the bar that takes drags and taps. */
export const Scrubber = observer((props: ScrubberProps) => {
  const { setScrubberPositionPan, setScrubberPositionTap, onLayout } = useScurrberMobile(props)
  return (
    <TouchTrack
      style={styles.area}
      isEnabled={!playerStore.disableActions && !playerStore.isBoundToLive}
      onDrag={setScrubberPositionPan}
      onTap={setScrubberPositionTap}
      onLayout={onLayout}
      testID="scrubber"
    />
  )
})

/**
 * The same inset and width as liveTrack in SeekBarMobile, so both measure along the same span.
 */
const styles = StyleSheet.create({
  area: { position: 'absolute', left: '2.5%', width: '95%', height: SCRUBBER_HEIGHT },
})
