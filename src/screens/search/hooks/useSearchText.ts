import { useCallback, useState } from 'react'
import { isTV } from '../../../platform/device'
import { SpecialSearchKeyEnum } from '../keyboard/keys'

interface SearchInput {
  searchText: string
  /** The last input shortened the text. On television it stays set after the first backspace. */
  isShortening: boolean
}

const applyKey = ({ searchText, isShortening }: SearchInput, key: string): SearchInput =>
  key === SpecialSearchKeyEnum.backspace
    ? { searchText: [...searchText].slice(0, -1).join(''), isShortening: true }
    : { searchText: searchText + (key === SpecialSearchKeyEnum.space ? ' ' : key), isShortening }

const applyText = (input: SearchInput, searchText: string): SearchInput => ({
  searchText,
  isShortening: searchText.length < input.searchText.length,
})

/** `onInput` takes one key on television, and the field's whole text elsewhere. */
export const useSearchText = () => {
  const [input, setInput] = useState<SearchInput>({ searchText: '', isShortening: false })
  return {
    ...input,
    onInput: useCallback((value: string) => setInput(last => (isTV ? applyKey : applyText)(last, value)), []),
    setSearchText: useCallback((searchText: string) => setInput(last => ({ ...last, searchText })), []),
  }
}
