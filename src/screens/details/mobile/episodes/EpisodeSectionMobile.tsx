import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { getLeftDetails, keepLeftDetails } from '@/details/leftDetails'
import { getDetailsSeriesTheme } from '@/ui/theme/screenThemes'
import { RailRecordingScheduledContainer } from '@/widgets/rails/mobile/containers/RailRecordingScheduledContainer'
import { RailSeriesEpisodesContainer } from '@/widgets/rails/mobile/containers/RailSeriesEpisodesContainer'
import { PADDING_LEFT } from '@/widgets/rails/model/constants'
import { EpisodeSectionRails, RailsSelector } from './RailsSelector'
import { SeasonSelector } from './SeasonSelector'
import { useEpisodesRail } from './useEpisodesRail'

/** The seasons and episodes of a series; for a recorded series also its scheduled recordings. */
export const EpisodeSectionMobile = observer(() => {
  const { seriesRail, scheduledRecordingsRail } = detailsStore.episodesSectionData ?? {}
  const [initialAsset] = useState(() => detailsStore.initialAsset)
  const [focusedRail, setFocusedRail] = useState(() =>
    getLeftDetails(initialAsset).isAtScheduled ? EpisodeSectionRails.scheduledRecordings : EpisodeSectionRails.episodes,
  )
  const { onItemClicked } = useEpisodesRail(seriesRail)
  const scheduledRail = scheduledRecordingsRail?.items.length ? scheduledRecordingsRail : undefined
  const showsEpisodes = !scheduledRail || focusedRail === EpisodeSectionRails.episodes
  if (!seriesRail) return null

  const select = (rail: EpisodeSectionRails) => {
    setFocusedRail(rail)
    keepLeftDetails(initialAsset, { isAtScheduled: rail === EpisodeSectionRails.scheduledRecordings })
  }

  const theme = getDetailsSeriesTheme()
  return (
    <View style={styles.section}>
      {scheduledRail && <RailsSelector focusedRail={focusedRail} setFocusedRail={select} theme={theme} />}
      {showsEpisodes && seriesRail.totalItemsCount !== 0 && (
        <>
          <SeasonSelector theme={theme} seriesRail={seriesRail} />
          <View style={styles.list}>
            <RailSeriesEpisodesContainer railStore={seriesRail} theme={theme} onPress={onItemClicked} />
          </View>
        </>
      )}
      {!showsEpisodes && (
        <View style={styles.list}>
          <RailRecordingScheduledContainer railStore={scheduledRail} theme={theme} />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  section: { marginTop: 24, gap: 16 },
  // A rail brings the margin of the home page.
  list: { marginStart: -PADDING_LEFT },
})
