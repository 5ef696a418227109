import { type Linear, UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { FlatList, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { keyExtractorIdNumber } from '@/utils/lists'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { SectionFailure } from '../../parts/SectionFailure'
import { SectionHeader } from '../../parts/SectionHeader'
import { SectionScreen } from '../../parts/SectionScreen'
import { NUM_COLUMNS_MOBILE, NUM_COLUMNS_TABLET } from '../constants'
import { Skeleton } from '../Skeleton'
import { SubTitle } from '../SubTitle'
import { toggleChannel } from '../toggleChannel'
import { useFavorites } from '../useFavorites'
import { ChannelCard } from './ChannelCard'

export const FavoritesMobileHeader = ({ theme }: { theme: Theme }) => (
  <SectionHeader theme={theme} title={i18n.t('page.Settings.favorites')} />
)

const renderChannel = ({ item }: { item: Linear }) => <ChannelCard channel={item} toggleChannel={toggleChannel} />

export const FavoritesScreenMobile = observer(() => {
  const { isReady, hasFailed, hasNoChannels, channelList, reload } = useFavorites()
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.favorites)
  const pending = hasFailed ? <SectionFailure theme={theme} onRetry={reload} /> : <Skeleton />
  return (
    <SectionScreen theme={theme}>
      <FavoritesMobileHeader theme={theme} />
      <SubTitle hasNoChannels={hasNoChannels} />
      {isReady ? (
        <FlatList
          data={channelList}
          renderItem={renderChannel}
          keyExtractor={keyExtractorIdNumber}
          numColumns={isTablet ? NUM_COLUMNS_TABLET : NUM_COLUMNS_MOBILE}
          style={isTablet && styles.tabletList}
        />
      ) : (
        pending
      )}
    </SectionScreen>
  )
})

const styles = StyleSheet.create({
  tabletList: { marginHorizontal: 100 },
})
