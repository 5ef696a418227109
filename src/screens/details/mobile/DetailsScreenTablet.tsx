import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { useMobileScreenDimensions } from '@/platform/device'
import { getDetailsTheme } from '@/ui/theme/screenThemes'
import { detailsScreenWrapper } from '../detailsScreenWrapper'
import { DetailsPoster } from '../widgets/DetailsPoster'
import { ProviderLogo } from '../widgets/ProviderLogo'
import { ActionsAndFacts, Heading } from './blocks'
import { DetailsPage, PAGE_INSET } from './DetailsPage'
import { EpisodeSectionMobile } from './episodes/EpisodeSectionMobile'

const Details = observer(() => {
  const [theme] = useState(getDetailsTheme)
  const { width, height } = useMobileScreenDimensions()
  // Beside a landscape poster, an upright tablet would leave the texts a third of its width.
  const isStacked = width < height && detailsStore.posterFrame.isLandscape
  return (
    <DetailsPage theme={theme}>
      <View style={styles.page}>
        <View style={isStacked ? styles.stack : styles.row}>
          <View style={!isStacked && styles.column}>
            <ProviderLogo />
            <Heading theme={theme} />
            <ActionsAndFacts theme={theme} />
          </View>
          <DetailsPoster isWide={isStacked} />
        </View>
        <EpisodeSectionMobile />
      </View>
    </DetailsPage>
  )
})

export const DetailsScreenTablet = detailsScreenWrapper(Details)

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingHorizontal: PAGE_INSET },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 24 },
  stack: { flexDirection: 'column-reverse', gap: 24 },
  column: { flex: 1, maxWidth: 642 },
})
