/*
 * Fills the area under the phone's search bar with cards, a spinner, a message or nothing. Cards
 * come first: as long as the results hold any, they stay on screen even while another search is
 * loading. `SearchStatus` is asked only when there are none.
 */
import { SpecialWidgetTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { font700 } from '@/ui/fonts'
import { Grid } from '@/widgets/grid/mobile/Grid'
import { useGrid } from '@/widgets/grid/mobile/useGrid'
import { isSearchable } from '../hooks/useSearchResults'
import { getNoResultsText, hasCards, type SearchResultProps } from '../resultContent'

const SPINNER_SIZE = 54

const SearchStatus = (props: SearchResultProps) => {
  const { theme } = props
  // The order matters. A text too short to search shows nothing, even during loading, and the
  // message needs a search that has ended.
  if (!isSearchable(props.searchText)) return null
  if (props.loading) return <FullScreenSpinner theme={theme} size={SPINNER_SIZE} />
  return (
    <FastText style={[font700(theme.fontSize, theme.textColor), styles.message]} testID="searchMessage">
      {getNoResultsText(props)}
    </FastText>
  )
}

export const SearchResultGrid = observer((props: SearchResultProps) => {
  const { theme, results } = props
  // Called even when no grid is drawn, since a hook can't depend on `hasCards`. Only tablets
  // unlock the orientation.
  const grid = useGrid({ railStore: results.railStore, skipBackHandler: true, unlockedOrientation: isTablet })
  return (
    <View style={styles.area}>
      {hasCards(results) ? (
        <Grid
          {...grid}
          store={results.railStore}
          theme={theme}
          withTitle={results.railType === SpecialWidgetTypeEnum.recommendations}
          title={i18n.t('page.search.recommendedTitle')}
          titleStyle={styles.title}
        />
      ) : (
        <SearchStatus {...props} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  area: { flex: 1, marginTop: 15 },
  title: { paddingTop: 5, paddingBottom: 0 },
  message: { marginHorizontal: 15 },
})
