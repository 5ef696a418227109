import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import type { FocusHistory } from './createFocusHistory'
import type { FocusScreen, FocusScreens } from './createFocusScreens'
import type { FocusLayer } from './FocusLayer'
import type { FocusableId } from './focusableId'
import type { FocusHostView, FocusPort } from './port/FocusPort'
import type { FocusableInfo, ScreenFocusRecord } from './ScreenFocusRecord'

type ReachableFocusable = FocusableInfo & { view: FocusHostView }

interface FocusChoiceOptions {
  screens: FocusScreens
  history: FocusHistory
  port: FocusPort
}

/** Which view gets the focus next, and which may take it. */
export const createFocusChoice = ({ screens, history, port }: FocusChoiceOptions) => {
  const { state, recordOf, isRecordReady, isFocusableDefault } = screens
  const { historyOf, hasHadFocus, isRestorePending, isFocusableExistsInHistory } = history

  /** Whether the layer is the topmost one. */
  const isInFront = (layer: FocusLayer | undefined): boolean => {
    const popup = recordOf()?.frontPopup
    return popup ? layer === popup : !layer || layer.screen === state.currentScreen
  }

  const canTakeFocus = (info: FocusableInfo | undefined): info is ReachableFocusable =>
    Boolean(info?.view && !info.isDisabled && isInFront(info.layer) && port.canHoldFocus(info.view))

  const sendFocus = (view: FocusHostView): void => {
    port.setNativeFocusToFocusable(view)
    if (state.isBackHeld) screens.fireFocusEvent('BACK_READY')
  }

  const setFocusToFocusable = (view: FocusHostView, focusableId: FocusableId, screen = state.currentScreen): void => {
    // Content that arrives on a covered screen must not pull the focus away from the one in front.
    if (screen !== state.currentScreen || recordOf()?.find(focusableId)?.isDisabled) return
    if (!isRestorePending() || isFocusableExistsInHistory(focusableId)) sendFocus(view)
  }

  /** For a view that has just appeared: what loads slowly must not pull the focus from where the viewer has gone. */
  const offerFocus = (view: FocusHostView, focusableId: FocusableId, screen?: FocusScreen): void => {
    const { focusedId, isLedByViewer } = recordOf() ?? {}
    const isElsewhere = focusedId && !shallowObjectCompare(focusedId, focusableId)
    if (isLedByViewer && isElsewhere && canTakeFocus(recordOf()?.find(focusedId))) return
    setFocusToFocusable(view, focusableId, screen)
  }

  /** The candidates for the focus, best first. */
  const rankFocusables = (record: ScreenFocusRecord): (FocusableId | undefined)[] => {
    const entry = historyOf()
    const lastId = record.lastFocusedId ?? entry?.focusableId
    const firstChoice = hasHadFocus() || entry?.historyEnabled ? lastId : record.defaultId
    // No fallback yet: the first choice may still mount or be laid out. A place that only an earlier visit has left
    // behind is none to wait for, unless the screen returns to it.
    const isFirstChoiceKnown = record.defaultId || record.lastFocusedId || entry?.historyEnabled
    if (!hasHadFocus() && !(isRecordReady(record) && isFirstChoiceKnown)) return [firstChoice]
    const others = record.focusables.map(info => info.focusableId)
    return [firstChoice, lastId, ...record.successors, record.defaultId, ...others]
  }

  /** Returns whether one of the views can take the focus. */
  const focusFirst = (record: ScreenFocusRecord, focusableIds: (FocusableId | undefined)[]): boolean => {
    const next = focusableIds.map(focusableId => focusableId && record.find(focusableId)).find(canTakeFocus)
    if (!next) return false
    // The view may not have `requestFocus`: setting this makes its focus event count.
    record.focusedId = next.focusableId
    sendFocus(next.view)
    return true
  }

  const focusDefault = (record: ScreenFocusRecord): void => {
    const info = record.defaultId && record.find(record.defaultId)
    if (canTakeFocus(info)) setFocusToFocusable(info.view, info.focusableId)
  }

  /** Whether the screen in front still waits for its first focus, and this view is the one to take it. */
  const handleFocusRefresh = (focusableId: FocusableId): boolean => {
    const entry = historyOf()
    if (!entry || entry.isFocusEnabled) return false
    return isFocusableExistsInHistory(focusableId) || (!entry.historyEnabled && isFocusableDefault(focusableId))
  }

  const refreshFocus = (record: ScreenFocusRecord): void => {
    for (const info of record.focusables) {
      if (info.view && handleFocusRefresh(info.focusableId)) setFocusToFocusable(info.view, info.focusableId)
    }
  }

  /** Gives the focus to the view of the screen in front that should have it, where there is one. */
  const restoreFocus = (): void => {
    const record = recordOf()
    if (record) focusFirst(record, rankFocusables(record))
  }

  /** When all views of a screen are laid out. A first choice that can take the focus requests it itself. */
  const focusReadyScreen = (record: ScreenFocusRecord): void => {
    if (record !== recordOf() || record.focusedId) return
    const [firstChoice] = rankFocusables(record)
    if (!canTakeFocus(firstChoice && record.find(firstChoice))) restoreFocus()
  }

  /** For an arrow pressed while nothing has the focus: falls back to any view. */
  const startFocus = (): void => {
    const record = recordOf()
    if (record) focusFirst(record, [...rankFocusables(record), ...record.focusables.map(info => info.focusableId)])
  }

  /** Returns whether there is such a view on the screen in front to move the focus to. */
  const focusById = (focusableId: FocusableId): boolean => {
    const record = recordOf()
    return Boolean(record && focusFirst(record, [focusableId]))
  }

  /** Whether the screen's default can take the focus. */
  const canFocusDefault = (screen?: FocusScreen): boolean => {
    const record = recordOf(screen)
    return canTakeFocus(record?.defaultId && record.find(record.defaultId))
  }

  return {
    isInFront,
    setFocusToFocusable,
    offerFocus,
    focusDefault,
    handleFocusRefresh,
    refreshFocus,
    restoreFocus,
    focusReadyScreen,
    startFocus,
    focusById,
    canFocusDefault,
  }
}

export type FocusChoice = ReturnType<typeof createFocusChoice>
