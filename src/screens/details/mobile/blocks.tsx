import { StyleSheet, View } from 'react-native'
import { isTablet } from '@/platform/device'
import { DetailsButtons } from '../buttons/DetailsButtons'
import { DetailsDescription } from '../description/DetailsDescription'
import { DetailsAir, DetailsAvailable } from '../widgets/DetailsAir'
import { DetailsAudioSubtitles } from '../widgets/DetailsAudioSubtitles'
import { DetailsDirectorCast } from '../widgets/DetailsDirectorCast'
import { DetailsInfo } from '../widgets/DetailsInfo'
import { DetailsProgressBar } from '../widgets/DetailsProgressBar'
import { DetailsPurchase } from '../widgets/DetailsPurchase'
import { DetailsTags } from '../widgets/DetailsTags'
import { DetailsSubtitle, DetailsTitle } from '../widgets/DetailsTitle'
import type { WidgetProps } from '../widgets/widgetLayout'

export const Heading = ({ theme }: WidgetProps) => (
  <>
    <DetailsTags theme={theme} />
    <DetailsTitle theme={theme} />
    <DetailsSubtitle theme={theme} />
    <DetailsInfo theme={theme} />
    <DetailsProgressBar theme={theme} />
  </>
)

export const ActionsAndFacts = ({ theme }: WidgetProps) => (
  <>
    <View style={styles.actions}>
      <DetailsPurchase theme={theme} />
      <DetailsButtons theme={theme} />
    </View>
    <DetailsAir theme={theme} />
    <DetailsAvailable theme={theme} />
    <DetailsDescription theme={theme} />
    <DetailsDirectorCast theme={theme} />
    <DetailsAudioSubtitles theme={theme} />
  </>
)

const styles = StyleSheet.create({
  // The height of one button is kept free, so that the text stays in place when it arrives.
  actions: { minHeight: 46, marginTop: 20, maxWidth: isTablet ? 330 : undefined },
})
