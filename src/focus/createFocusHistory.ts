import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import { type FocusScreen, type FocusScreens, nameOf } from './createFocusScreens'
import { type FocusableId, getFormattedFocusableIdString, isFocusableIdValid } from './focusableId'

/** Stored under the screen's name, and kept after it unmounts. */
export interface FocusHistoryEntry {
  focusableId: FocusableId
  /** The screen has had its first focus since it came to the front; from then on every focus counts. */
  isFocusEnabled?: boolean
  /** On coming back only the remembered view may take the first focus. */
  historyEnabled?: boolean
}

/** Where each screen had the focus last, and whether it has had one since it came to the front. */
export const createFocusHistory = ({ state, focusScreens, toKey, recordOf }: FocusScreens) => {
  const entries = new Map<FocusScreen, FocusHistoryEntry>()

  const historyOf = (screen?: FocusScreen): FocusHistoryEntry | undefined => entries.get(nameOf(toKey(screen)))

  const hasHadFocus = (screen?: FocusScreen): boolean =>
    Boolean(historyOf(screen)?.isFocusEnabled || recordOf(screen)?.focusedId)

  /** The screen returns to its remembered view, which hasn't had the focus yet. */
  const isRestorePending = (screen?: FocusScreen): boolean => {
    const entry = historyOf(screen)
    return Boolean(entry?.historyEnabled && !entry.isFocusEnabled)
  }

  const isFocusableExistsInHistory = (focusableId: FocusableId, screen?: FocusScreen): boolean =>
    isRestorePending(screen) && shallowObjectCompare(historyOf(screen)?.focusableId, focusableId)

  /** A screen that comes to the front has no focus yet, and with its history on only one view may take it. */
  const awaitFirstFocus = (screen: FocusScreen, historyEnabled: boolean): void => {
    const record = recordOf(screen)
    if (record) Object.assign(record, { focusedId: undefined, isLedByViewer: false })
    const name = nameOf(screen)
    // Prefers this instance's own record: another instance of the screen may have overwritten the history.
    const focusableId = (historyEnabled && record?.lastFocusedId) || entries.get(name)?.focusableId
    if (focusableId) entries.set(name, { focusableId, isFocusEnabled: false, historyEnabled })
  }

  const setFocusableScreenHistory = (fields: Pick<FocusHistoryEntry, 'focusableId' | 'isFocusEnabled'>): void => {
    if (!isFocusableIdValid(fields.focusableId)) {
      throw new Error(
        `Invalid focusable Id. Failed addFocusableToHistory ${getFormattedFocusableIdString(fields.focusableId)}`,
      )
    }
    entries.set(nameOf(state.currentScreen), { ...historyOf(), ...fields })
    recordOf()?.rememberFocus(fields.focusableId)
  }

  /** The mounted screens of this name keep their own places. */
  const forgetName = (screen: FocusScreen): void => void entries.delete(nameOf(screen))

  /** A screen as it was before its first visit: its default takes the first focus again. */
  const removeFocusableScreenHistory = (screen?: FocusScreen): void => {
    recordOf(screen)?.forgetFocus()
    forgetName(toKey(screen))
  }

  const removeAllFocusableScreenHistory = (): void => {
    for (const record of focusScreens.values()) record.forgetFocus()
    entries.clear()
  }

  return {
    historyOf,
    hasHadFocus,
    isRestorePending,
    isFocusableExistsInHistory,
    awaitFirstFocus,
    setFocusableScreenHistory,
    forgetName,
    removeFocusableScreenHistory,
    removeAllFocusableScreenHistory,
  }
}

export type FocusHistory = ReturnType<typeof createFocusHistory>
