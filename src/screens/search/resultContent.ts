/*
 * Holds the rules shared by the phone and television result views: whether there are cards to
 * show, and which line stands in for them.
 */
import { i18n } from '@/localization/i18n'
import type { SearchState } from './hooks/useSearch'
import type { SearchResults } from './hooks/useSearchResults'

export type SearchResultProps = Pick<SearchState, 'theme' | 'loading' | 'searchText'> & {
  results: SearchResults
  hasFailed?: boolean | undefined
}

/**
 * A filled store isn't enough: without a `railType`, or before it is ready, it counts as empty.
 */
export const hasCards = ({ railStore, railType }: SearchResults): boolean =>
  railType !== undefined && railStore.isReady && railStore.items.length > 0

/** The line that a finished search shows in place of cards. */
export const getNoResultsText = ({ hasFailed, searchText }: SearchResultProps): string | undefined =>
  hasFailed ? i18n.t('page.search.failed') : `${i18n.t('page.search.noResults') ?? ''} "${searchText}"`
