/*
 * Shows how much of the current programme or film has run. useProgressBar chooses the time range
 * and the elapsed time, and getBarState turns them into a percentage and the milliseconds left for
 * the animated bar. While the range is unknown, a placeholder with the same style keeps the place.
 */
import { getNow, Linear, VodAsset } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { AnimatedProgressBar } from '@/ui/AnimatedProgressBar'
import { ProgressBarPlaceholder } from '@/ui/ProgressBar'
import { DEFAULT_PROGRESS_BAR_HEIGHT } from '@/widgets/Card/constants'
import { TOTAL_BAR_WIDTH_PERCENTAGE } from '@/widgets/Card/progress'
import { getBarState } from './getBarState'
import type { MaxiPartProps } from './MaxiPartProps'
import { getProgramDates } from './ProgramTime'

/** A channel's bar follows the clock, so the player's position updates don't render it. */
export const useProgressBar = (props: Omit<MaxiPartProps, 'theme'>) => {
  const { asset, metas } = playerStore
  // A film's range starts at 0 because its position counts from its own beginning; a broadcast's
  // range consists of clock times.
  const dates = asset instanceof VodAsset ? { start: 0, end: metas.duration } : getProgramDates(props)
  // No asset counts as live, since the dates can then come from the hero channel's programme.
  const isLive = !asset || asset instanceof Linear
  // With a start of 1000, an end of 2000 and a clock at 1500, 500 have elapsed: the bar begins at
  // 50 percent with 500 ms left. Reading progress in the other branch alone keeps a live bar from
  // observing it.
  return dates && getBarState(isLive ? getNow() - dates.start : playerStore.progress, dates)
}

export const MaxiProgressBar = observer((props: Omit<MaxiPartProps, 'theme'>) => {
  const bar = useProgressBar(props)
  if (!bar) return <ProgressBarPlaceholder style={styles.bar} />
  return <AnimatedProgressBar {...bar} barWidth={TOTAL_BAR_WIDTH_PERCENTAGE} containerStyle={styles.bar} />
})

export { MaxiProgressBar as ProgressBar }

const styles = StyleSheet.create({
  bar: { width: isTablet ? 350 : '20%', minWidth: 150, height: DEFAULT_PROGRESS_BAR_HEIGHT },
})
