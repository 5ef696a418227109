/*
 * Puts the phone's search together: `useSearch` supplies all state, the bar feeds text into it,
 * and the grid shows what comes back. A tap on the header closes the keyboard.
 */
import { observer } from 'mobx-react-lite'
import { Keyboard, Pressable, View } from 'react-native'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { useSearch } from '../hooks/useSearch'
import { SearchBar } from '../SearchBar'
import { SearchResultGrid } from '../SearchResultGrid'
import { withSearchPage } from '../searchPage'

const Search = observer(() => {
  const search = useSearch()
  const { theme, searchText, isPlaceholder, onInput, fireImmediateSearch, results, loading, hasFailed } = search
  return (
    <View style={search.containerStyle} testID="searchScreen">
      <Pressable onPress={Keyboard.dismiss} accessible={false}>
        <MobileHeader theme={theme} withCustomerLogo withProfileBtn />
      </Pressable>
      {search.shouldRender && (
        <>
          <SearchBar {...{ theme, searchText, isPlaceholder, onInput, fireImmediateSearch }} />
          <SearchResultGrid {...{ theme, results, loading, hasFailed, searchText }} />
        </>
      )}
    </View>
  )
})

/**
 * Wrapped once at module level, so the component keeps its identity and its state between renders.
 */
export const SearchScreenMobile = withSearchPage(Search)
