/*
 * Lays out the television's search with the keyboard on the left, and the typed text above the
 * results on the right. A pressed key goes to `onInput`, the typed text repaints first through its
 * own observer, and the results follow with `searchText`. Until the keyboard layout is there, the
 * columns are left out and a delayed spinner takes their place.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { FastView } from '@/ui/port/FastView'
import { Spinner } from '@/ui/Spinner'
import { styleHelpers } from '@/ui/styleHelpers'
import { type SearchState, useSearch } from '../hooks/useSearch'
import { Keyboard } from '../keyboard/Keyboard'
import { KeyboardTypeEnum } from '../keyboard/keys'
import { SearchBar } from '../SearchBar'
import { SearchResultGrid } from '../SearchResultGrid'
import { withSearchPage } from '../searchPage'

/** The only view that renders before a letter is painted. */
const TypedText = observer(({ theme, getTypedText }: Pick<SearchState, 'theme' | 'getTypedText'>) => {
  // Read here and not in `SearchScreen`, so that a letter renders this component alone. Reading it
  // in the parent would render the whole screen on each key press.
  const text = getTypedText()
  return <SearchBar theme={theme} searchText={text} isPlaceholder={text === ''} />
})

/** The layout usually comes sooner, and a spinner would only flash. */
const SPINNER_DELAY_MS = 500

/**
 * Mounted only while the layout is awaited. One that arrives after 300 ms removes this before
 * anything is drawn, while one that takes 2 seconds shows the spinner for the last 1.5.
 */
const LateSpinner = () => {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SPINNER_DELAY_MS)
    // Stops the timer when the keyboard arrives first, so no state is set after unmounting.
    return () => clearTimeout(timer)
  }, [])
  return isLate ? <Spinner size={dip(64)} style={styles.spinner} /> : null
}

const SearchScreen = observer(() => {
  const search = useSearch()
  // This `searchText` may lag behind the typed text, and it is the one the results and their
  // message go by.
  const { theme, keyboards, searchText, results, loading, hasFailed, dimensions, gridFocusManager } = search
  return (
    <RenderProbe id="SearchScreenTV">
      <FastView style={search.containerStyle} testID="searchScreen">
        {keyboards ? (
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
        ) : (
          <LateSpinner />
        )}
      </FastView>
    </RenderProbe>
  )
})

/**
 * The focus wrapper is outermost, so it also surrounds the page shown when the operator has no
 * search.
 */
export const SearchScreenTV = withFocusHistory(withSearchPage(SearchScreen), Screens.SearchScreen, {
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  spinner: { margin: 'auto' },
  columns: { flex: 1, flexDirection: 'row', marginLeft: dip(100), marginTop: dip(100) },
})
