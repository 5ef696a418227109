import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'
import { DEFAULT_FOCUSABLE_ID } from './constants'

/** A television grid is one focusable view, with the id of index 0. */
export const getFocusableId = (index: number): FocusableId => ({
  group: FocusableGroups.grid,
  id: index === 0 ? DEFAULT_FOCUSABLE_ID : `grid${index}`,
})
