import { isTV } from '@/platform/device'
import type { SearchState } from './hooks/useSearch'
import { SearchResultGrid as SearchResultGridMobile } from './mobile/SearchResultGrid'
import type { SearchResultProps } from './resultContent'
import { SearchResultGrid as SearchResultGridTV } from './tv/SearchResultGrid'

type SearchResultGridProps = Omit<SearchResultProps, 'results'> &
  Pick<SearchState, 'results'> &
  Partial<Pick<SearchState, 'dimensions' | 'gridFocusManager'>>

export const SearchResultGrid = ({ results, dimensions, gridFocusManager, ...props }: SearchResultGridProps) => {
  if (!results) return null
  if (!isTV) return <SearchResultGridMobile {...props} results={results} />
  if (!dimensions || !gridFocusManager) return null
  return <SearchResultGridTV {...props} {...{ results, dimensions, gridFocusManager }} />
}
