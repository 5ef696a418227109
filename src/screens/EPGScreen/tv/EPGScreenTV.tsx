import { useIsFocused } from '@react-navigation/native'
import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { config } from '@/config/config'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { FocusableView } from '@/focus/FocusableView'
import { rcu } from '@/focus/keys/rcu'
import { useArrowForwarding } from '@/focus/keys/useArrowForwarding'
import { withFocus } from '@/focus/withFocus'
import { epgStore } from '@/guide/EpgStore'
import { scrollToInputtedChannel } from '@/guide/selection'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { font700 } from '@/ui/fonts'
import { TV_SAFE_AREA } from '@/ui/layout'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { Clock } from '@/widgets/Clock'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'
import { prefetchLogos } from '../grid/ChannelLogo'
import { EPGChannelList } from '../grid/EPGChannelList'
import { EPGGridPlaceholder } from '../grid/EPGGridPlaceholder'
import { handleBackKey } from '../hooks/keyHandlers'
import { useEPG } from '../hooks/useEPG'
import { useEPGFocus } from '../hooks/useEPGFocus'
import { EPGLiveIndicator, EPGLiveIndicatorLine } from '../timeline/EPGLiveIndicator'
import { EPGTimeline } from '../timeline/EPGTimeline'
import { EPGDaysTV } from './EPGDaysTV'
import { EPGGrid } from './EPGGrid'
import { EPGHints } from './EPGHints'
import { EPGSelectedProgram } from './EPGSelectedProgram'
import { EPGTopShelfCard } from './EPGTopShelfCard'

const FOCUS_ID = { group: FocusableGroups.epgGrid, id: 'grid' }
/** Keeps the requests out of the frame that shows the card, and of the opening. */
const PREFETCH_DELAY_MS = 200

/** While the guide is in front it gets the arrows itself, and a held key repeats at its own pace. */
const useKeyRouting = (): void => {
  const isInFront = useIsFocused()
  const horizontal = useArrowForwarding('horizontal')
  const vertical = useArrowForwarding('vertical')
  useEffect(() => {
    if (!isInFront) return
    rcu.setKeyEventThrottle(config.EPG_THROTTLE_TIMEOUT)
    horizontal.start()
    vertical.start()
    return () => {
      rcu.resetToDefaultEventThrottle()
      horizontal.stop()
      vertical.stop()
    }
  }, [isInFront, horizontal, vertical])
}

/** When the selection rests, so that the next steps find their logos loaded. */
const prefetchLogosAtRest = () =>
  reaction(
    () => epgStore.currentShelfProgram,
    () => epgStore.isDaysListFocused || prefetchLogos(epgStore.channels, epgStore.currentChannelIndex),
    { delay: PREFETCH_DELAY_MS },
  )

/** An observer of its own, so that a move doesn't render the screen. */
const Selection = observer(({ theme }: { theme: Theme }) => {
  const program = epgStore.currentProgram
  return program ? <EPGSelectedProgram program={program} theme={theme} /> : null
})

const GuideTV = observer(() => {
  const { theme, isLoading } = useEPG()
  const isPrepared = useEPGFocus()
  useKeyRouting()
  useEffect(prefetchLogosAtRest, [])
  useHandleDigitalWizardOpen(scrollToInputtedChannel)
  if (!isPrepared) return null

  return (
    <FastView testID="epgScreen" style={styles.screen}>
      {isLoading ? <EPGGridPlaceholder /> : <EPGGrid theme={theme} />}
      <EPGDaysTV />
      <Clock style={[styles.clock, font700(theme.fontSize, COLORS.grayscale6)]} />
      <EPGTimeline />
      {isLoading ? null : (
        <>
          <EPGLiveIndicator />
          <EPGLiveIndicatorLine />
          <Selection theme={theme} />
        </>
      )}
      <EPGChannelList loading={isLoading} />
      <EPGTopShelfCard />
      <EPGHints theme={theme} />
      {/* Holds the platform's focus, or OK would also press a view of the screen below. */}
      <FocusableView focusableId={FOCUS_ID} requestFocus style={styles.focusHolder} />
    </FastView>
  )
})

export const EPGScreenTV = withFocus(GuideTV, Screens.EPGScreen, { customBackHandler: handleBackKey })

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.grayscale1 },
  focusHolder: { position: 'absolute', left: 0, top: 0, width: 1, height: 1 },
  clock: { position: 'absolute', top: dip(52), right: TV_SAFE_AREA.horizontal, opacity: 0.7 },
})
