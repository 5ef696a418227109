import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { EPGChannelList } from '../grid/EPGChannelList'
import { EPGGridPlaceholder } from '../grid/EPGGridPlaceholder'
import { useEPG } from '../hooks/useEPG'
import { useEPGFocus } from '../hooks/useEPGFocus'
import { EPGLiveIndicator, EPGLiveIndicatorLine } from '../timeline/EPGLiveIndicator'
import { EPGTimeline } from '../timeline/EPGTimeline'
import { EPGDaysMobile } from './EPGDaysMobile'
import { EPGGrid } from './EPGGrid'
import { useTurnedGuide } from './useTurnedGuide'

export const EPGScreenMobile = observer(() => {
  useTurnedGuide()
  const { theme, isLoading } = useEPG()
  const isPrepared = useEPGFocus()
  if (!isPrepared) return null

  return (
    <View testID="epgScreen" style={[styles.screen, { backgroundColor: theme.backgroundColor }]}>
      {isLoading ? <EPGGridPlaceholder /> : <EPGGrid theme={theme} />}
      {isLoading ? null : <EPGLiveIndicatorLine />}
      <EPGChannelList loading={isLoading} />
      <MobileHeader theme={theme} withProfileBtn />
      <EPGDaysMobile loading={isLoading} />
      <EPGTimeline />
      {isLoading ? null : <EPGLiveIndicator />}
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } })
