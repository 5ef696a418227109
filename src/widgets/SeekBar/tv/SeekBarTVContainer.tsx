/*
 * Chooses the television bar from playerStore: the live one when the stream is live and both
 * programme dates are set, otherwise the plain one. While the player loads, the bar keeps its
 * place but is dimmed.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import type { Theme } from '@/ui/theme/Theme'
import { SeekBarLiveTV } from './SeekBarLiveTV'
import { SeekBarTV } from './SeekBarTV'

export const SeekBarTVContainer = observer(({ theme }: { theme: Theme }) => {
  const { isLive, currentProgramStartDate: start, currentProgramEndDate: end } = playerStore
  const look = { theme, style: playerStore.isPlayerInLoadingState ? styles.loading : styles.bar }
  if (isLive && start && end)
    return (
      <SeekBarLiveTV {...look} startDate={start} endDate={end} currentProgramTime={playerStore.currentProgramTime} />
    )
  // Read only after the live branch has returned, so progress doesn't make this container render
  // during a live programme.
  const { progress, duration } = playerStore
  return <SeekBarTV {...look} playerProgress={progress} playerDuration={duration} playerProgressBuffer={progress} />
})

const bar = { position: 'absolute', bottom: dip(209), left: dip(400), right: dip(129) } as const

const styles = StyleSheet.create({
  bar,
  loading: { ...bar, opacity: 0.4 },
})
