import { RailState } from '../model/itemsToCards'
import type { RailCard } from '../model/RailCard'

/** Undefined for a text that is no JSON. */
export const parseNativeJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    // Other applications supply part of the data; a bad reply counts as no reply.
    return undefined
  }
}

/** The entries of a list that have a text under each of the keys; undefined when it is no list. */
export const keepRecords = <Entry>(list: unknown, keys: readonly (keyof Entry & string)[]): Entry[] | undefined =>
  Array.isArray(list) ? list.filter(entry => keys.every(key => typeof entry?.[key] === 'string')) : undefined

export const toLauncherRail = (cards: RailCard[]) => ({
  cards,
  railState: cards.length === 0 ? RailState.loadedEmpty : RailState.loaded,
})

/** What a launcher's rail holds until the box has answered. */
export const LOADING_RAIL = { cards: [], railState: RailState.initialLoading }
