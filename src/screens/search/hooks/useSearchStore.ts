import { appStore, type SearchStore } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Screens } from '@/navigation/Screens'
import { getFrontScreen } from '@/navigation/screenLists'
import { AVOID_SEARCH_RESET_SCREENS } from '../constants'

/** Drops the text and the results, and loads the recommendations again. */
export const restartSearch = (searchStore: SearchStore | undefined): void => {
  searchStore?.resetStore()
  void searchStore?.init()
}

const keepsSearch = (screen = '') =>
  AVOID_SEARCH_RESET_SCREENS.includes(screen) || screen === Screens.DetailsScreenOverlay

/** `shouldRender` is false while a screen that ends the search covers it. */
export const useSearchStore = () => {
  const searchStore = appStore.rootStore?.search
  const [shouldRender, setShouldRender] = useState(true)

  useEffect(() => {
    void searchStore?.init()
    return () => searchStore?.resetStore()
  }, [searchStore])

  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) setShouldRender(true)
    // A popup, such as the PIN that a locked result asks for, doesn't leave the search.
    else if (!keepsSearch(getFrontScreen()?.name)) {
      setShouldRender(false)
      restartSearch(searchStore)
    }
  }, [isFocused, searchStore])

  return { shouldRender, searchStore }
}
