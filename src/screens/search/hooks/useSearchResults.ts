import { type RailStoreV2, type SearchStore, SpecialWidgetTypeEnum } from '@integration'
import { autorun } from 'mobx'
import { startTransition, useEffect, useRef, useState } from 'react'
import { useServiceReturn } from '@/errors/useServiceReturn'
import { useLatest } from '@/hooks/useLatest'
import { noop } from '@/utils/noop'
import { SEARCH_BEGIN_THRESHOLD } from '../constants'
import { restartSearch } from './useSearchStore'

export interface SearchResults {
  railStore: RailStoreV2
  /** Without a type the rail is not drawn. */
  railType: SpecialWidgetTypeEnum | undefined
}

/** How the last search, or the load of the recommendations, has ended. */
interface Answer {
  text: string
  hasFailed: boolean
}

export const isSearchable = (text: string): boolean => text.length >= SEARCH_BEGIN_THRESHOLD

const areRecommendations = (railStore: RailStoreV2 | undefined): boolean =>
  railStore?.specialWidgetType === SpecialWidgetTypeEnum.recommendations

/** The store's rail, if it is the wanted one: the results of a search, or the recommendations. */
const findRail = (isSearch: boolean, { railStore }: SearchStore): RailStoreV2 | undefined =>
  railStore?.isReady && areRecommendations(railStore) !== isSearch ? railStore : undefined

const withoutType = (results: SearchResults | undefined) => results && { ...results, railType: undefined }

/** Searches for the text as it changes, and decides which of the store's rails is shown. */
export const useSearchResults = (searchStore: SearchStore | undefined, searchText: string, isShortening: boolean) => {
  const [results, setResults] = useState<SearchResults>()
  const [answer, setAnswer] = useState<Answer>()
  /** Includes an answer whose transition is still pending. */
  const answeredText = useRef<string>(undefined)
  const wasShortened = useLatest(isShortening)
  const hasSearched = useRef(false)

  useEffect(() => {
    if (isSearchable(searchText)) {
      // Until then the recommendations are shown, so that the page is never empty.
      setResults(last => (areRecommendations(last?.railStore) ? withoutType(last) : last))
      hasSearched.current = true
      // The error store shows a failure.
      searchStore?.search(searchText).catch(noop)
    } else if (wasShortened.current && hasSearched.current) {
      hasSearched.current = false
      setResults(undefined)
      restartSearch(searchStore)
    }
  }, [searchStore, searchText, wasShortened])

  useEffect(() => {
    if (!searchStore) return
    const isSearch = isSearchable(searchText)
    let shownRail: RailStoreV2 | undefined
    return autorun(() => {
      if (isSearch && searchStore.isSearching) {
        if (answeredText.current === searchText) setAnswer(undefined)
        return
      }
      const railStore = findRail(isSearch, searchStore)
      if (!isSearch && !railStore) return
      // The failure of a later page leaves the results on screen.
      const hasFailed = isSearch && searchStore.isSearchFailed && !shownRail
      shownRail = hasFailed ? undefined : railStore
      const next = shownRail && { railStore: shownRail, railType: shownRail.specialWidgetType }
      answeredText.current = searchText
      // As a transition, so that mounting the cards doesn't delay the next letter.
      startTransition(() => {
        setResults(last => next ?? withoutType(last))
        setAnswer({ text: searchText, hasFailed })
      })
    })
  }, [searchStore, searchText])

  const isAnswered = answer?.text === searchText
  const hasFailed = isAnswered && answer.hasFailed
  useServiceReturn(() => hasFailed && searchStore?.search(searchText, true).catch(noop))
  return {
    results,
    loading: isSearchable(searchText) ? !isAnswered : !answer,
    hasFailed,
  }
}
