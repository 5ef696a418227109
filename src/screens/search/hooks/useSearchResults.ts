import { autorun } from 'mobx'
import { startTransition, useEffect, useRef, useState } from 'react'
import { type RailStoreV2, type SearchStore, SpecialWidgetTypeEnum } from '../../../../integration'
import { useLatest } from '../../../hooks/useLatest'
import { noop } from '../../../utils/noop'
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

/** The store's rail, if it is the one for this text: the recommendations without a text, else the results. */
const findRailFor = (text: string, { railStore }: SearchStore): RailStoreV2 | undefined => {
  const areRecommendations = railStore?.specialWidgetType === SpecialWidgetTypeEnum.recommendations
  return railStore?.isReady && areRecommendations === (text === '') ? railStore : undefined
}

const withoutType = (results: SearchResults | undefined) => results && { ...results, railType: undefined }

/** Searches for the text as it changes, and decides which of the store's rails is shown. */
export const useSearchResults = (searchStore: SearchStore | undefined, searchText: string, isShortening: boolean) => {
  const [results, setResults] = useState<SearchResults>()
  const [answer, setAnswer] = useState<Answer>()
  /** Includes an answer whose transition is still pending. */
  const answeredText = useRef<string>(undefined)
  const wasShortened = useLatest(isShortening)

  useEffect(() => {
    // The error store shows a failure.
    if (isSearchable(searchText)) searchStore?.search(searchText).catch(noop)
    else if (searchText.length === 1 && !wasShortened.current) {
      const railStore = searchStore?.railStore
      setResults(last => (railStore ? { railStore, railType: undefined } : withoutType(last)))
    } else if (searchText === '' && wasShortened.current) {
      setResults(undefined)
      restartSearch(searchStore)
    }
  }, [searchStore, searchText, wasShortened])

  useEffect(() => {
    if (!searchStore || (searchText !== '' && !isSearchable(searchText))) return
    let shownRail: RailStoreV2 | undefined
    return autorun(() => {
      if (searchText !== '' && searchStore.isSearching) {
        if (answeredText.current === searchText) setAnswer(undefined)
        return
      }
      const railStore = findRailFor(searchText, searchStore)
      if (searchText === '' && !railStore) return
      // The failure of a later page leaves the results on screen.
      const hasFailed = searchText !== '' && searchStore.isSearchFailed && !shownRail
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
  return {
    results,
    loading: isSearchable(searchText) ? !isAnswered : !answer,
    hasFailed: isAnswered && answer.hasFailed,
  }
}
