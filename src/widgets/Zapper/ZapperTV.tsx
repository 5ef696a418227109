import { observer } from 'mobx-react-lite'
import { useDeferredValue } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { font700 } from '@/ui/fonts'
import { HORIZONTAL_PADDING_FOR_TV } from '@/ui/layout'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { Clock } from '../Clock'
import { ZAPPER_FOCUSABLE_ID, ZAPPER_PROGRAM_HEIGHT } from './constants'
import type { ZapperCallbacks } from './state/pressHandlers'
import type { ZapperState } from './state/ZapperState'
import { useZapper } from './useZapper'
import { useLastNonUndefinedValue } from './views/useLastNonUndefinedValue'
import { ZapperChannelsList } from './views/ZapperChannelsList'
import { ZapperCurrentProgram } from './views/ZapperCurrentProgram'
import { ZapperGradients } from './views/ZapperGradients'
import { ZapperPrevNextProgram } from './views/ZapperPrevNextProgram'

// Each part of the bar reads its own share of the selection, so that a step renders only what it changes.

const Channels = observer(({ state }: { state: ZapperState }) => (
  <ZapperChannelsList selectedChannelIndex={state.selectedChannelIndex} />
))

const SelectedProgram = observer(({ state, theme }: { state: ZapperState; theme: Theme }) => {
  const [program, isCurrent] = useLastNonUndefinedValue(state.selectedProgram)
  if (!program) return null
  return (
    <ZapperCurrentProgram
      program={program}
      // Only a gap shows the channel, so a channel move leaves any other programme as it is.
      selectedChannel={program.data.notFound ? state.selectedChannel : undefined}
      selectedProgramBelongsToSelectedChannel={isCurrent}
      theme={theme}
    />
  )
})

/** Follows after the step has been painted. */
const Neighbour = observer(({ state, type }: { state: ZapperState; type: 'previous' | 'next' }) => {
  const program = useDeferredValue(type === 'previous' ? state.previousProgram : state.nextProgram)
  return <ZapperPrevNextProgram type={type} program={program} />
})

/** Browses channels and their programmes over the running picture. */
export const ZapperTV = observer((callbacks: ZapperCallbacks) => {
  const { state, onPress, verticalStripeStyle, theme } = useZapper(callbacks)
  return (
    <FastView style={styles.overlay}>
      <ZapperGradients />
      <Clock style={styles.clock} />
      <FocusableView
        focusableId={ZAPPER_FOCUSABLE_ID}
        requestFocus
        onPress={onPress}
        style={styles.bar}
        testID="zapper"
      >
        <Neighbour state={state} type="previous" />
        <FastView style={verticalStripeStyle}>
          <Channels state={state} />
          <SelectedProgram state={state} theme={theme} />
        </FastView>
        <Neighbour state={state} type="next" />
      </FocusableView>
    </FastView>
  )
})

const styles = StyleSheet.create({
  // The channel strip reaches past the screen's edges.
  overlay: { position: 'absolute', inset: 0, overflow: 'hidden' },
  clock: { position: 'absolute', top: dip(70), right: dip(120), ...font700(50, COLORS.grayscale6) },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: dip(57),
    height: ZAPPER_PROGRAM_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: HORIZONTAL_PADDING_FOR_TV,
  },
})
