/*
 * Draws the television favourites page from two hooks: one loads the channels, the other turns
 * them into grid props, a highlight and focus neighbours. An empty list gives a subtitle alone;
 * otherwise the grid, a skeleton or a retry message stands below it. The highlight's state belongs
 * to this component's hooks, so it outlives a grid that gives way to the skeleton.
 */
import { UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { SectionFailure } from '../../parts/SectionFailure'
import { GRID_HEIGHT_TV, GRID_WIDTH_TV } from '../constants'
import { Skeleton } from '../Skeleton'
import { SubTitle } from '../SubTitle'
import { useFavorites } from '../useFavorites'
import { ChannelCard } from './ChannelCard'
import { FocusableGrid } from './FocusableGrid'
import { type EnrichedChannel, useFavoritesTV } from './useFavoritesTV'

/**
 * Keyed by channel id, so a card follows its channel when a reload changes the order.
 */
const renderChannel = ({ item, focused }: { item: EnrichedChannel; focused: boolean }) => (
  <ChannelCard key={item.channel.id} {...item} isFocused={focused} />
)

export const FavoritesScreenTV = observer(() => {
  const favorites = useFavorites()
  const { enrichedItems, favoritesGridFocus, ...grid } = useFavoritesTV(favorites)
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.favorites)
  const pending = favorites.hasFailed ? <SectionFailure theme={theme} onRetry={favorites.reload} /> : <Skeleton />
  // Has to stay below the hooks, which must run in the same order on every render.
  if (favorites.hasNoChannels) return <SubTitle hasNoChannels />
  return (
    <>
      <SubTitle />
      {favorites.isReady ? (
        <FocusableGrid
          {...grid}
          data={enrichedItems}
          renderItem={renderChannel}
          gridFocusManager={favoritesGridFocus}
          nextFocusRight={grid.focusableId}
          nextFocusDown={grid.focusableId}
          pagingEnabled
          containerStyle={styles.grid}
        />
      ) : (
        pending
      )}
    </>
  )
})

const styles = StyleSheet.create({
  // The extra unit keeps a rounding error from wrapping a row's last card.
  grid: { width: GRID_WIDTH_TV + 1, height: GRID_HEIGHT_TV },
})
