import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getDetailsTheme } from '../../../ui/theme/screenThemes'
import { detailsScreenWrapper } from '../detailsScreenWrapper'
import { DetailsPoster } from '../widgets/DetailsPoster'
import { ProviderLogo } from '../widgets/ProviderLogo'
import { ActionsAndFacts, Heading } from './blocks'
import { DetailsPage, PAGE_INSET } from './DetailsPage'
import { EpisodeSectionMobile } from './episodes/EpisodeSectionMobile'

const Details = () => {
  const [theme] = useState(getDetailsTheme)
  return (
    <DetailsPage theme={theme}>
      <View style={styles.page}>
        <View style={styles.row}>
          <View style={styles.column}>
            <ProviderLogo />
            <Heading theme={theme} />
            <ActionsAndFacts theme={theme} />
          </View>
          <DetailsPoster />
        </View>
        <EpisodeSectionMobile />
      </View>
    </DetailsPage>
  )
}

export const DetailsScreenTablet = detailsScreenWrapper(Details)

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingHorizontal: PAGE_INSET },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 24 },
  column: { flex: 1, maxWidth: 642 },
})
