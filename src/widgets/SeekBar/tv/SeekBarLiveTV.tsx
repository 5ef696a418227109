/*
 * Turns the programme's times into bar positions and gives them to SeekBarTV. With the
 * playerDebugInformation flag on, it passes the same positions to SeekBarDebug as well.
 */
import { observer } from 'mobx-react-lite'
import { playerStore } from '@/player/PlayerStore'
import { useFeatureFlagStatic } from '@/stores/featureFlagsStatic'
import { getLivePositions } from '../getLivePositions'
import { calculateLive } from '../positions'
import type { SeekBarLiveProps } from '../SeekBarProps'
import { SeekBarDebug } from './SeekBarDebug'
import { SeekBarTV } from './SeekBarTV'

export const SeekBarLiveTV = observer(({ style, theme, ...times }: SeekBarLiveProps) => {
  const [isDebugOn] = useFeatureFlagStatic('playerDebugInformation')
  const positions = getLivePositions(times)
  // The store fields below are read only in the debug branch, so they add no dependency while the
  // flag is off. There playerProgress is a percentage: 15 minutes into a programme of an hour
  // gives 25. The bar's own playerProgress goes in as playerProgressMS.
  return (
    <>
      <SeekBarTV style={style} theme={theme} {...positions} />
      {isDebugOn ? (
        <SeekBarDebug
          {...times}
          playerDuration={positions.playerDuration}
          playerProgress={calculateLive(times.currentProgramTime, times.startDate, times.endDate)}
          playerProgressMS={positions.playerProgress}
          liveProgress={positions.liveProgress}
          storeDuration={playerStore.duration}
          storeProgress={playerStore.progress}
          storeTimeRanges={playerStore.timeRanges}
          isCurrentProgramInLiveVicinity={playerStore.isCurrentProgramInLiveVicinity}
        />
      ) : null}
    </>
  )
})
