/*
 * Turns a channel's programmes into the cells to render, laid out around the store's anchor time
 * and visible time borders, together with the style that moves the row.
 */
import type { EpgItem } from '@integration'
import { getShownTime } from '@integration'
import { computed } from 'mobx'
import { useMemo } from 'react'
import { epgStore } from '@/guide/EpgStore'
import { getProgramsWithCalculatedLayout, type RowItem } from '@/guide/rowLayout'
import { type TranslatedStyle, translateBy } from '@/ui/port/TranslatedViewProps'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'

/**
 * One object for all rows: they follow the same animated offset, so a scroll moves them together.
 */
const rowContainerStyles: TranslatedStyle = { flex: 1, ...translateBy(epgStore.horizontalOffsetValue, true) }

const areSameItems = (a: RowItem[], b: RowItem[]) =>
  a.length === b.length && a.every((item, index) => shallowObjectCompare(item, b[index] ?? {}))

/** Call it in an observer, which then renders only when a cell comes, goes or changes. */
export const useGridRow = (programs: readonly EpgItem[]) => {
  // The computed value has to outlive a render to have an earlier result to compare with. A new
  // `programs` array starts a new one.
  const items = useMemo(() => {
    const layOut = () => {
      const { anchorTime, visibleLeftTimeBorder, visibleRightTimeBorder } = epgStore
      const now = getShownTime()
      return getProgramsWithCalculatedLayout({
        programs,
        anchorTime,
        now,
        visibleLeftTimeBorder,
        visibleRightTimeBorder,
      })
    }
    // When a layout equals the last one cell by cell, the old array is kept and the observer isn't
    // rendered.
    return computed(layOut, { equals: areSameItems })
  }, [programs])
  return { rowContainerStyles, itemsToRender: items.get() }
}
