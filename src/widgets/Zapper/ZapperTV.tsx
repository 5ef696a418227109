import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { FocusableView } from '../../focus/FocusableView'
import { dip } from '../../platform/device'
import { COLORS } from '../../ui/colors'
import { font700 } from '../../ui/fonts'
import { HORIZONTAL_PADDING_FOR_TV } from '../../ui/layout'
import { FastView } from '../../ui/port/FastView'
import type { Theme } from '../../ui/theme/Theme'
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

interface SelectionProps {
  state: ZapperState
  theme: Theme
  stripeStyle: ReturnType<typeof useZapper>['verticalStripeStyle']
}

/** The only view that reads the selection, so that a step renders neither the key bindings nor the focusable bar. */
const Selection = observer(({ state, theme, stripeStyle }: SelectionProps) => {
  const [program, isCurrent] = useLastNonUndefinedValue(state.selectedProgram)
  return (
    <>
      <ZapperPrevNextProgram type="previous" program={state.previousProgram} />
      <FastView style={stripeStyle}>
        <ZapperChannelsList selectedChannelIndex={state.selectedChannelIndex} />
        {program ? (
          <ZapperCurrentProgram
            program={program}
            selectedChannel={state.selectedChannel}
            selectedProgramBelongsToSelectedChannel={isCurrent}
            theme={theme}
          />
        ) : null}
      </FastView>
      <ZapperPrevNextProgram type="next" program={state.nextProgram} />
    </>
  )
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
        <Selection state={state} theme={theme} stripeStyle={verticalStripeStyle} />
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
