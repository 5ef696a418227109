/*
 * Draws the details page for TV: the texts with the poster beside them, and the episodes section
 * and the mosaic list as further children of the root. The state comes from useDetailsScreenTv.
 * EpisodesSection gets the focused region and its offset from there, and reports changes back
 * through the callbacks. When the episodes take the focus, the texts, buttons and poster fade out
 * while the section slides, and tags, title and subtitle stay.
 */
import { Program } from '@integration'
import { LinearGradient } from 'expo-linear-gradient'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { DetailsScreenType } from '@/details/DetailsRoute'
import { withFocus } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { getMosaicHiddenChannels } from '@/programmes/mosaic'
import { addAlpha } from '@/ui/colors'
import { FadeInOutView } from '@/ui/FadeInOutView'
import { styleHelpers } from '@/ui/styleHelpers'
import { testIds } from '@/ui/testIds'
import { MosaicVerticalList } from '@/widgets/MosaicVerticalList/MosaicVerticalList'
import { DetailsButtons } from '../buttons/DetailsButtons'
import { DetailsDescription } from '../description/DetailsDescription'
import { detailsScreenWrapper } from '../detailsScreenWrapper'
import { DetailsAir, DetailsAvailable } from '../widgets/DetailsAir'
import { DetailsAudioSubtitles } from '../widgets/DetailsAudioSubtitles'
import { DetailsBackground } from '../widgets/DetailsBackground'
import { DetailsDirectorCast } from '../widgets/DetailsDirectorCast'
import { DetailsInfo } from '../widgets/DetailsInfo'
import { DetailsPoster } from '../widgets/DetailsPoster'
import { DetailsProgressBar } from '../widgets/DetailsProgressBar'
import { DetailsPurchase } from '../widgets/DetailsPurchase'
import { DetailsTags } from '../widgets/DetailsTags'
import { DetailsSubtitle, DetailsTitle } from '../widgets/DetailsTitle'
import { ProviderLogo } from '../widgets/ProviderLogo'
import { EpisodesSection } from './episodes/EpisodesSection'
import { EPISODES_SECTION_ANIMATION_DURATION, SIDE_INSET } from './layout'
import { useDetailsScreenTv } from './useDetailsScreenTv'

/**
 * The same duration drives the slide of EpisodesSection, so the fade and the movement run for
 * equally long.
 */
const FADE = {
  fadeInDuration: EPISODES_SECTION_ANIMATION_DURATION,
  fadeOutDuration: EPISODES_SECTION_ANIMATION_DURATION,
}

/**
 * EpisodesSection is a sibling of the ScrollView and not its child, so scrolling would not carry
 * it along. That is why a series page locks the scroll and holds its title to one line.
 */
const Details = observer(() => {
  const screen = useDetailsScreenTv()
  // Both fades follow isEpisodesSectionFocused. The poster also needs a page that is no overlay,
  // so over another picture it stays hidden whatever has the focus.
  const { theme, asset, backgroundColor, isOverlay, isEpisodesSectionFocused } = screen
  // An overlay leaves the root without a colour, so that the picture beneath can show. Its
  // gradient is solid for the first 36 % of the width and then thins out to nothing at the far
  // edge: on a width of 1920 it is solid up to about 691. Otherwise the root is filled and
  // DetailsBackground is drawn over it.
  return (
    <View
      style={[styles.screen, !isOverlay && { backgroundColor }]}
      testID={testIds.detailsScreen.detailsScreenContainer}
    >
      {isOverlay ? (
        <LinearGradient
          colors={[backgroundColor, backgroundColor, addAlpha(backgroundColor, 0)]}
          locations={[0, 0.36, 1]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <DetailsBackground theme={theme} />
      )}
      <ScrollView
        scrollEnabled={screen.type !== DetailsScreenType.series}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={styleHelpers.flexOne}>
          <DetailsTags theme={theme} />
          {/* The episodes stand at a fixed place below. */}
          <DetailsTitle theme={theme} maxLines={screen.type === DetailsScreenType.series ? 1 : 2} />
          <DetailsSubtitle theme={theme} />
          <FadeInOutView isVisible={!isEpisodesSectionFocused} {...FADE}>
            <DetailsInfo theme={theme} />
            <DetailsAir theme={theme} />
            <DetailsProgressBar theme={theme} />
            <DetailsDescription theme={theme} />
            <DetailsDirectorCast theme={theme} />
            <DetailsAudioSubtitles theme={theme} />
            <DetailsAvailable theme={theme} />
            <View style={styles.actions}>
              <DetailsPurchase theme={theme} />
              <DetailsButtons theme={theme} handleButtonsFocus={screen.handleButtonsFocus} />
            </View>
          </FadeInOutView>
        </View>
        <FadeInOutView isVisible={!isOverlay && !isEpisodesSectionFocused} {...FADE}>
          <DetailsPoster />
          <ProviderLogo />
        </FadeInOutView>
      </ScrollView>
      <EpisodesSection
        animatedOffset={screen.episodesSectionOffset}
        focusedItem={screen.focusedItem}
        onFocusedItemChange={screen.onFocusedItemChange}
        setCurrentAsset={screen.setCurrentAsset}
        theme={theme}
      />
      {asset instanceof Program && (
        <MosaicVerticalList
          context={Screens.DetailsScreen}
          programState={asset.programState}
          streams={getMosaicHiddenChannels(asset)}
          theme={theme}
          isFocused={screen.isMosaicFocused}
        />
      )}
    </View>
  )
})

// Back leaves from every region at once: the focus system declines it, and the wrapper goes back.
export const DetailsScreenTV = detailsScreenWrapper(
  withFocus(Details, Screens.DetailsScreen, { customBackHandler: () => false }),
)

/**
 * The hidden overflow cuts off what reaches past the root while the episodes section is moved by
 * its transform. The row direction puts the poster beside the texts, which take the remaining
 * width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  content: {
    flexDirection: 'row',
    gap: dip(40),
    paddingTop: dip(80),
    paddingBottom: dip(34),
    paddingHorizontal: SIDE_INSET,
  },
  actions: { marginTop: dip(62) },
})
