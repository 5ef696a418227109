import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '../../../../details/detailsStore'
import { getDetailsSeriesTheme } from '../../../../ui/theme/screenThemes'
import { RailRecordingScheduledContainer } from '../../../../widgets/rails/mobile/containers/RailRecordingScheduledContainer'
import { RailSeriesEpisodesContainer } from '../../../../widgets/rails/mobile/containers/RailSeriesEpisodesContainer'
import { EpisodeSectionRails, RailsSelector } from './RailsSelector'
import { SeasonSelector } from './SeasonSelector'
import { useEpisodesRail } from './useEpisodesRail'

/** The seasons and episodes of a series; for a recorded series also its scheduled recordings. */
export const EpisodeSectionMobile = observer(() => {
  const { seriesRail, scheduledRecordingsRail } = detailsStore.episodesSectionData ?? {}
  const [focusedRail, setFocusedRail] = useState(EpisodeSectionRails.episodes)
  const { onItemClicked } = useEpisodesRail(seriesRail)
  const scheduledRail = scheduledRecordingsRail?.items.length ? scheduledRecordingsRail : undefined
  const showsEpisodes = focusedRail === EpisodeSectionRails.episodes
  if (!scheduledRail && !showsEpisodes) setFocusedRail(EpisodeSectionRails.episodes)
  if (!seriesRail) return null

  const theme = getDetailsSeriesTheme()
  return (
    <View style={styles.section}>
      {scheduledRail && <RailsSelector focusedRail={focusedRail} setFocusedRail={setFocusedRail} theme={theme} />}
      {showsEpisodes && seriesRail.totalItemsCount !== 0 && (
        <>
          <SeasonSelector theme={theme} seriesRail={seriesRail} />
          <RailSeriesEpisodesContainer railStore={seriesRail} theme={theme} onPress={onItemClicked} />
        </>
      )}
      {!showsEpisodes && scheduledRail && <RailRecordingScheduledContainer railStore={scheduledRail} theme={theme} />}
    </View>
  )
})

const styles = StyleSheet.create({
  section: { marginTop: 24, gap: 16 },
})
