import { observable, runInAction } from 'mobx'
import { startTransition, useState } from 'react'
import { isTV } from '@/platform/device'
import { SpecialSearchKeyEnum } from '../keyboard/keys'
import { isSearchable } from './useSearchResults'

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

const NO_INPUT: SearchInput = { searchText: '', isShortening: false }

const createActions = (setInput: (input: SearchInput) => void) => {
  const typed = observable.box(NO_INPUT, { deep: false })
  const change = (input: SearchInput) => {
    runInAction(() => typed.set(input))
    // A transition may skip a text. That is harmless only for those whose search is debounced anyway.
    if (isTV && isSearchable(input.searchText)) startTransition(() => setInput(input))
    else setInput(input)
  }
  return {
    /** Observable. On television a letter is painted from it first, and `searchText` follows. */
    getTypedText: () => typed.get().searchText,
    onInput: (value: string) => change((isTV ? applyKey : applyText)(typed.get(), value)),
    setSearchText: (searchText: string) => change({ ...typed.get(), searchText }),
  }
}

/** `onInput` takes one key on television, and the field's whole text elsewhere. */
export const useSearchText = () => {
  const [input, setInput] = useState(NO_INPUT)
  const [actions] = useState(() => createActions(setInput))
  return { ...input, ...actions }
}
