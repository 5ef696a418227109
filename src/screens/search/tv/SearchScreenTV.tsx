import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { withFocusHistory } from '../../../focus/withFocus'
import { RenderProbe } from '../../../logging/renders/RenderProbe'
import { Screens } from '../../../navigation/Screens'
import { dip } from '../../../platform/device'
import { FastView } from '../../../ui/port/FastView'
import { styleHelpers } from '../../../ui/styleHelpers'
import { type SearchState, useSearch } from '../hooks/useSearch'
import { Keyboard } from '../keyboard/Keyboard'
import { KeyboardTypeEnum } from '../keyboard/keys'
import { SearchBar } from '../SearchBar'
import { SearchResultGrid } from '../SearchResultGrid'

/** The only view that renders before a letter is painted. */
const TypedText = observer(({ theme, getTypedText }: Pick<SearchState, 'theme' | 'getTypedText'>) => {
  const text = getTypedText()
  return <SearchBar theme={theme} searchText={text} isPlaceholder={text === ''} />
})

const SearchScreen = observer(() => {
  const search = useSearch()
  const { theme, keyboards, searchText, results, loading, hasFailed, dimensions, gridFocusManager } = search
  return (
    <RenderProbe id="SearchScreenTV">
      <FastView style={search.containerStyle} testID="searchScreen">
        {keyboards && (
          <FastView style={styles.columns}>
            <FastView>
              <Keyboard
                type={KeyboardTypeEnum.search}
                theme={theme}
                keyboards={keyboards}
                onPress={search.onInput}
                keyboardFocusManager={search.keyboardFocusManager}
              />
            </FastView>
            <FastView style={styleHelpers.flexOne}>
              <TypedText theme={theme} getTypedText={search.getTypedText} />
              {search.shouldRender && (
                <SearchResultGrid
                  {...{ theme, results, loading, hasFailed, searchText, dimensions, gridFocusManager }}
                />
              )}
            </FastView>
          </FastView>
        )}
      </FastView>
    </RenderProbe>
  )
})

export const SearchScreenTV = withFocusHistory(SearchScreen, Screens.SearchScreen, { disableDefaultBackHandler: true })

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', marginLeft: dip(100), marginTop: dip(100) },
})
