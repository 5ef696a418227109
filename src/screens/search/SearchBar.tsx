import { isTV } from '@/platform/device'
import { noop } from '@/utils/noop'
import type { SearchState } from './hooks/useSearch'
import { SearchBar as SearchBarMobile } from './mobile/SearchBar'
import { SearchBar as SearchBarTV } from './tv/SearchBar'

type SearchBarProps = Pick<SearchState, 'theme' | 'searchText' | 'isPlaceholder'> &
  Partial<Pick<SearchState, 'onInput' | 'fireImmediateSearch'>>

export const SearchBar = ({ isPlaceholder, onInput = noop, fireImmediateSearch = noop, ...bar }: SearchBarProps) =>
  isTV ? (
    <SearchBarTV {...bar} isPlaceholder={isPlaceholder} />
  ) : (
    <SearchBarMobile {...bar} onInput={onInput} fireImmediateSearch={fireImmediateSearch} />
  )
