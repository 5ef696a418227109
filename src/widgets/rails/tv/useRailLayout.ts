import { reaction } from 'mobx'
import { useEffect, useRef } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { useRunOnMount } from '@/hooks/useRunOnMount'

/** How a page keeps track of its rails' heights, to scroll to one without measuring. */
export interface LayoutHandlers {
  /** Returns the rail's slot. */
  registerItem: (height: number, isEmpty: boolean) => number
  updateItem: (slot: number, height: number, isEmpty: boolean) => void
  unregisterItem: (slot: number) => void
  scrollToIndex: (slot: number) => void
}

interface RailSlot {
  isEmpty: boolean
  /** With the gap below the rail. */
  railHeight: number
  layoutHandlers?: LayoutHandlers | undefined
  /** As an observable getter it is followed without a render. */
  isFocused: boolean
}

/** Holds the rail's slot in its page, and brings the rail into view when it gets the focus. */
export const useRailLayout = (rail: RailSlot): void => {
  const { isEmpty, railHeight, layoutHandlers, isFocused } = rail
  const latest = useLatest(rail)
  const slot = useRef<number>(undefined)
  const handlers = useLatest(layoutHandlers)

  useRunOnMount(() => {
    slot.current = layoutHandlers?.registerItem(railHeight, isEmpty)
    return () => {
      if (slot.current !== undefined) handlers.current?.unregisterItem(slot.current)
    }
  })

  useEffect(() => {
    if (slot.current !== undefined && !isEmpty) layoutHandlers?.updateItem(slot.current, railHeight, false)
  }, [isEmpty, railHeight, layoutHandlers])

  // biome-ignore lint/correctness/useExhaustiveDependencies: a plain value changes with a render.
  useEffect(() => {
    const follow = (isFocused: boolean) => {
      if (slot.current !== undefined && isFocused) layoutHandlers?.scrollToIndex(slot.current)
    }
    return reaction(() => latest.current.isFocused, follow, { fireImmediately: true })
  }, [isFocused, layoutHandlers])
}
