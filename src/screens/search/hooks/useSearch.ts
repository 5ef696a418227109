import { useCallback, useEffect, useMemo, useState } from 'react'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useResetAgeRestrictions } from '@/parental/useResetAgeRestrictions'
import { isTV } from '@/platform/device'
import { getSearchTheme } from '@/ui/theme/screenThemes'
import { noop } from '@/utils/noop'
import { SEARCH_PAGE_LINK } from '../constants'
import { useKeyboard } from '../keyboard/useKeyboard'
import { useSearchDimensions } from './useSearchDimensions'
import { isSearchable, useSearchResults } from './useSearchResults'
import { useSearchScreenFocus } from './useSearchScreenFocus'
import { useSearchScreenOrientation } from './useSearchScreenOrientation'
import { useSearchStore } from './useSearchStore'
import { useSearchText } from './useSearchText'

/** The logic of the search screen on every device. */
export const useSearch = () => {
  const { shouldRender, searchStore } = useSearchStore()
  const { searchText, isShortening, getTypedText, onInput, setSearchText } = useSearchText()
  const { results, loading, hasFailed } = useSearchResults(searchStore, searchText, isShortening)
  const dimensions = useSearchDimensions(results?.railStore)
  const { keyboards } = useKeyboard()
  const [theme] = useState(getSearchTheme)
  useSearchScreenOrientation()
  useResetAgeRestrictions(SEARCH_PAGE_LINK)

  useEffect(() => {
    if (!shouldRender) setSearchText('')
  }, [shouldRender, setSearchText])

  const fireImmediateSearch = useCallback(
    (text: string) => {
      if (isSearchable(text)) searchStore?.search(text, true).catch(noop)
    },
    [searchStore],
  )
  const onSearchKey = useStableCallback(() => fireImmediateSearch(getTypedText()))
  useHandleRCU(rcuKeys.RCU_SEARCH_KEY, onSearchKey, { skip: !isTV })

  const focusManagers = useSearchScreenFocus({
    gridLength: results?.railStore.items.length ?? 0,
    numberOfColumns: dimensions?.numberOfColumns ?? 0,
    keyboardKeys: keyboards?.search,
  })

  return {
    ...focusManagers,
    searchText,
    getTypedText,
    isPlaceholder: searchText === '',
    setSearchText,
    onInput,
    fireImmediateSearch,
    results,
    loading,
    hasFailed,
    dimensions,
    shouldRender,
    keyboards,
    theme,
    containerStyle: useMemo(() => ({ flex: 1, backgroundColor: theme.backgroundColor }), [theme]),
  }
}

export type SearchState = ReturnType<typeof useSearch>
