import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DetailsContexts } from '@/details/DetailsRoute'
import { detailsStore } from '@/details/detailsStore'
import { safeAreaTop } from '@/platform/device'
import { lockOrientation } from '@/platform/orientation'
import { playerStore } from '@/player/PlayerStore'
import { MOBILE_HEADER_HEIGHT } from '@/ui/layout'
import { styleHelpers } from '@/ui/styleHelpers'
import { getDetailsTheme } from '@/ui/theme/screenThemes'
import { detailsScreenWrapper } from '../detailsScreenWrapper'
import { DetailsLandscapePoster, DetailsPoster } from '../widgets/DetailsPoster'
import { ProviderLogo } from '../widgets/ProviderLogo'
import { ActionsAndFacts, Heading } from './blocks'
import { DetailsPage, PAGE_INSET } from './DetailsPage'
import { EpisodeSectionMobile } from './episodes/EpisodeSectionMobile'

const usePortraitOverPlayer = () =>
  useEffect(() => {
    if (detailsStore.context !== DetailsContexts.player) return
    lockOrientation('portrait')
    return () => {
      if (playerStore.isPlayerScreenMounted) lockOrientation('landscape')
    }
  }, [])

const Details = observer(() => {
  const [theme] = useState(getDetailsTheme)
  usePortraitOverPlayer()
  const { isLandscape } = detailsStore.posterFrame
  return (
    <DetailsPage theme={theme}>
      <View>
        {isLandscape && <DetailsLandscapePoster data={detailsStore.metadata?.poster} />}
        <View style={[styles.block, !isLandscape && styles.belowHeader]}>
          <View style={styles.row}>
            <View style={styleHelpers.flexOne}>
              <ProviderLogo />
              <Heading theme={theme} />
            </View>
            {!isLandscape && <DetailsPoster />}
          </View>
          <ActionsAndFacts theme={theme} />
          <EpisodeSectionMobile />
        </View>
      </View>
    </DetailsPage>
  )
})

export const DetailsScreenPhone = detailsScreenWrapper(Details)

const styles = StyleSheet.create({
  block: { paddingTop: 16, paddingHorizontal: PAGE_INSET },
  belowHeader: { paddingTop: MOBILE_HEADER_HEIGHT - safeAreaTop + 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
})
