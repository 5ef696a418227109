/*
 * Feeds the mobile bar from playerStore, with the live variant when the stream is live and both
 * programme dates are known, and the plain one otherwise. The position is read apart from the
 * other fields, so that a hidden bar can leave it untracked.
 */
import { untracked } from 'mobx'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { playerStore } from '@/player/PlayerStore'
import type { Theme } from '@/ui/theme/Theme'
import { SeekBarLiveMobile, SeekBarMobile } from './SeekBarMobile'

interface SeekBarMobileContainerProps {
  theme: Theme
  showControllers?: (() => void) | undefined
  /** A faded-out bar still takes touches, but doesn't render for positions. */
  isHidden?: boolean
}

/**
 * Reads the store inside a function, so the caller decides whether MobX tracks the fields.
 */
const readPosition = () => {
  const { progress, progressBuffer, currentProgramTime } = playerStore
  return { progress, progressBuffer, currentProgramTime }
}

export const SeekBarMobileContainer = observer(({ isHidden, ...props }: SeekBarMobileContainerProps) => {
  const { isLive, duration, currentProgramStartDate: start, currentProgramEndDate: end } = playerStore
  // Untracked reads create no dependency. A hidden bar keeps its last position until something
  // else makes it render, such as a new duration or isHidden turning false.
  const { progress, progressBuffer, currentProgramTime } = isHidden ? untracked(readPosition) : readPosition()
  return isLive && start && end ? (
    <SeekBarLiveMobile
      {...props}
      style={styles.bar}
      startDate={start}
      endDate={end}
      currentProgramTime={currentProgramTime}
    />
  ) : (
    <SeekBarMobile
      {...props}
      style={styles.bar}
      playerProgress={progress}
      playerDuration={duration}
      playerProgressBuffer={progressBuffer}
    />
  )
})

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 80, left: 0, right: 0 },
})
