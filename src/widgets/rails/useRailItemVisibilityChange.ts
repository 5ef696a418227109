import { useCallback } from 'react'

interface PagedStore {
  setVisibleIndex(index: number): unknown
  setInvisibleIndex(index: number): unknown
}

export type VisibilityHandler = (index: number, isVisible: boolean) => void

/** The store loads and evicts its pages by these reports. */
export const useRailItemVisibilityChange = (store: PagedStore): VisibilityHandler =>
  useCallback(
    (index, isVisible) => {
      if (isVisible) store.setVisibleIndex(index)
      else store.setInvisibleIndex(index)
    },
    [store],
  )
