import { shallowObjectCompare } from '../utils/shallowObjectCompare'
import { createFocusScreens, type FocusScreen, nameOf } from './createFocusScreens'
import type { FocusLayer } from './FocusLayer'
import { type FocusableId, getFormattedFocusableIdString, isFocusableIdValid } from './focusableId'
import type { FocusHostView, FocusPort } from './port/FocusPort'
import type { FocusableInfo, FocusEvent, ScreenFocusRecord } from './ScreenFocusRecord'

/** Stored under the screen's name, and kept after it unmounts. */
export interface FocusHistoryEntry {
  focusableId: FocusableId
  /** The screen has had its first focus since it came to the front; from then on every focus counts. */
  isFocusEnabled?: boolean
  /** On coming back only the remembered view may take the first focus. */
  historyEnabled?: boolean
}

const TEXT_FIELD_ID: FocusableId = { group: 'textField', id: 'textField' }
const PLATFORM_CHOICE_ID: FocusableId = { group: 'platformChoice', id: 'platformChoice' }

type ReachableFocusable = FocusableInfo & { view: FocusHostView }

interface FocusEventSubscription {
  focusEventKeyEnum: FocusEvent
  eventHandler: () => void
  screen?: FocusScreen
}

interface RegistryOptions {
  port: FocusPort
  isTVOS: boolean
  log: (message: string) => void
}

/**
 * Which elements of each screen can hold the focus, which of them holds it, and which gets it next.
 * A screen's record belongs to its mounted instance, its history to its name.
 */
export const createFocusRegistry = ({ port, isTVOS, log }: RegistryOptions) => {
  const { state, focusScreens, toKey, recordOf, openRecord, closeRecord, isRecordReady, ...registration } =
    createFocusScreens({
      port,
      log,
      onOpened: record => {
        record.focusEventEmitter.addEventListener('RESET_FOCUS', () => focusDefault(record))
        record.focusEventEmitter.addEventListener('REFRESH_FOCUS', () => refreshFocus(record))
      },
      onReady: record => {
        if (record !== recordOf() || record.focusedId) return
        const [firstChoice] = rankFocusables(record)
        // A first choice that can take the focus requests it itself.
        if (!canTakeFocus(firstChoice && record.find(firstChoice))) restoreFocus()
      },
    })
  const focusableScreenHistory = new Map<FocusScreen, FocusHistoryEntry>()
  let navigatedScreen: FocusScreen
  /** The keys of the scopes that cover all screens, topmost last. */
  let covers: string[] = []
  let shouldFireBackAfterFocus = false
  let refreshFocusOnNextScreen = false

  const historyOf = (screen?: FocusScreen): FocusHistoryEntry | undefined =>
    focusableScreenHistory.get(nameOf(toKey(screen)))

  const isRestorePending = (entry: FocusHistoryEntry | undefined): entry is FocusHistoryEntry =>
    Boolean(entry?.historyEnabled && !entry.isFocusEnabled)

  /** A screen that comes to the front has no focus yet, and with its history on only one view may take it. */
  const awaitFirstFocus = (screen: FocusScreen, historyEnabled: boolean): void => {
    state.currentScreen = screen
    const record = recordOf(screen)
    if (record) record.focusedId = undefined
    const name = nameOf(screen)
    // Prefers this instance's own record: another instance of the screen may have overwritten the history.
    const focusableId = (historyEnabled && record?.lastFocusedId) || focusableScreenHistory.get(name)?.focusableId
    if (focusableId) focusableScreenHistory.set(name, { focusableId, isFocusEnabled: false, historyEnabled })
  }

  const handleScreenFocus = (screen: string, historyEnabled: boolean): boolean => {
    if (screen === navigatedScreen) return false
    navigatedScreen = screen
    // Drops a Back press that was held for the previous screen.
    shouldFireBackAfterFocus = false
    if (covers.length > 0) return true

    awaitFirstFocus(screen, historyEnabled)
    port.leaveCoveredView()
    if (refreshFocusOnNextScreen) fireFocusEvent('REFRESH_FOCUS')
    refreshFocusOnNextScreen = false
    return true
  }

  const handleScreenMount = (screen: string): void => {
    if (recordOf(screen)) return
    const name = nameOf(screen)
    // A second instance starts afresh; the first keeps its position in its own record.
    if (recordOf(name)) focusableScreenHistory.delete(name)
    openRecord(screen)
  }

  const handleScreenUnmount = (screen: string, isModal = false): void => {
    closeRecord(screen)
    if (isModal) refreshFocusOnNextScreen = true
  }

  const setFocusableScreenHistory = (fields: Pick<FocusHistoryEntry, 'focusableId' | 'isFocusEnabled'>): void => {
    if (!isFocusableIdValid(fields.focusableId)) {
      throw new Error(
        `Invalid focusable Id. Failed addFocusableToHistory ${getFormattedFocusableIdString(fields.focusableId)}`,
      )
    }
    focusableScreenHistory.set(nameOf(state.currentScreen), { ...historyOf(), ...fields })
    recordOf()?.rememberFocus(fields.focusableId)
  }

  const isFocusableExistsInHistory = (focusableId: FocusableId, screen?: FocusScreen): boolean => {
    const entry = historyOf(screen)
    return isRestorePending(entry) && shallowObjectCompare(entry.focusableId, focusableId)
  }

  /** A screen as it was before its first visit: its default takes the first focus again. */
  const removeFocusableScreenHistory = (screen?: FocusScreen): void => {
    recordOf(screen)?.forgetFocus()
    focusableScreenHistory.delete(nameOf(toKey(screen)))
  }

  const removeAllFocusableScreenHistory = (): void => {
    for (const record of focusScreens.values()) record.forgetFocus()
    focusableScreenHistory.clear()
  }

  /** Raises when the view that is to receive the first focus would be disabled before. */
  const isDisabledAllowed = (
    focusableId: FocusableId,
    disabled: boolean,
    requestFocus: boolean,
    screen?: FocusScreen,
  ): boolean => {
    if (!disabled) return true
    const id = getFormattedFocusableIdString(focusableId)
    const entry = historyOf(screen)
    const awaited = isFocusableExistsInHistory(focusableId, screen)
      ? 'history'
      : !entry && requestFocus
        ? 'default'
        : undefined
    if (awaited) {
      throw new Error(`Tried to disable ${awaited} focusable before receiving initial focus. Failed disabling ${id}`)
    }
    if (shallowObjectCompare(entry?.focusableId, focusableId)) {
      log(`Disabled currently focused focusable ${id} - may be cause of unwanted focus shift.`)
    }
    return true
  }

  /** Whether a native focus event counts. Until the screen has had its first focus, few do. */
  const handleFocusableFocus = ({
    focusableId,
    requestFocus,
  }: {
    focusableId: FocusableId
    requestFocus: boolean
  }): boolean => {
    const entry = historyOf()
    const record = recordOf()
    const asks = requestFocus || shallowObjectCompare(record?.defaultId, focusableId)
    const isAwaited = (asks && !entry?.historyEnabled) || isFocusableExistsInHistory(focusableId)
    if (hasHadFocus() || isAwaited) {
      setFocusableScreenHistory({ focusableId, isFocusEnabled: true })
      return true
    }
    if (isTVOS) fireFocusEvent('REFRESH_FOCUS')
    return false
  }

  /** Text fields don't register, but their focus counts as the screen's: no other view is given it in their place. */
  const handleTextFieldFocus = (screen?: FocusScreen): void => {
    const record = recordOf(screen)
    if (record) record.focusedId = TEXT_FIELD_ID
  }

  const fireBackReadyEvent = (): void => {
    if (shouldFireBackAfterFocus) fireFocusEvent('BACK_READY')
  }

  const setFocusToFocusable = (view: FocusHostView, focusableId: FocusableId, screen = state.currentScreen): void => {
    // Content that arrives on a covered screen must not pull the focus away from the one in front.
    if (screen !== state.currentScreen || recordOf()?.find(focusableId)?.isDisabled) return
    if (isRestorePending(historyOf()) && !isFocusableExistsInHistory(focusableId)) return
    port.setNativeFocusToFocusable(view)
    fireBackReadyEvent()
  }

  const setBlurToFocusable = (view: FocusHostView): void => port.setNativeBlurToFocusable(view)

  /** Whether the layer is the topmost one. */
  const isInFront = (layer: FocusLayer | undefined): boolean => {
    const popup = recordOf()?.frontPopup
    return popup ? layer === popup : !layer || layer.screen === state.currentScreen
  }

  const canTakeFocus = (info: FocusableInfo | undefined): info is ReachableFocusable =>
    Boolean(info?.view && !info.isDisabled && isInFront(info.layer) && port.canHoldFocus(info.view))

  const focusDefault = (record: ScreenFocusRecord): void => {
    const info = record.defaultId && record.find(record.defaultId)
    if (canTakeFocus(info)) setFocusToFocusable(info.view, info.focusableId)
  }

  const refreshFocus = (record: ScreenFocusRecord): void => {
    for (const info of record.focusables) {
      if (info.view && handleFocusRefresh(info.focusableId)) setFocusToFocusable(info.view, info.focusableId)
    }
  }

  const isFocusableDefault = (focusableId: FocusableId, requestFocus?: boolean, screen?: FocusScreen): boolean => {
    const record = recordOf(screen)
    if (!record) return false
    if (!record.defaultId && requestFocus) record.addDefault(focusableId)
    return shallowObjectCompare(record.defaultId, focusableId)
  }

  const isCurrentFocusableDefault = (): boolean => {
    const focusableId = historyOf()?.focusableId ?? recordOf()?.focusedId
    return Boolean(focusableId && isFocusableDefault(focusableId))
  }

  const hasHadFocus = (screen?: FocusScreen): boolean =>
    Boolean(historyOf(screen)?.isFocusEnabled || recordOf(screen)?.focusedId)

  const handleFocusRefresh = (focusableId: FocusableId): boolean => {
    const entry = historyOf()
    if (!entry || entry.isFocusEnabled) return false
    return isFocusableExistsInHistory(focusableId) || (!entry.historyEnabled && isFocusableDefault(focusableId))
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
    port.setNativeFocusToFocusable(next.view)
    fireBackReadyEvent()
    return true
  }

  /** Gives the focus to the view of the screen in front that should have it, where there is one. */
  const restoreFocus = (): void => {
    const record = recordOf()
    if (record) focusFirst(record, rankFocusables(record))
  }

  /** Returns whether there is such a view on the screen in front to move the focus to. */
  const focusById = (focusableId: FocusableId): boolean => {
    const record = recordOf()
    return Boolean(record && focusFirst(record, [focusableId]))
  }

  /** For an arrow pressed while nothing has the focus: falls back to any view. */
  const startFocus = (): void => {
    const record = recordOf()
    if (record) focusFirst(record, [...rankFocusables(record), ...record.focusables.map(info => info.focusableId)])
  }

  /** Puts a popup over its screen: until it closes, arrows stay inside it. Returns the function that closes it. */
  const openPopup = (popup: FocusLayer): (() => void) => {
    recordOf(popup.screen)?.popups.push(popup)
    port.leaveCoveredView()
    return () => {
      recordOf(popup.screen)?.closePopup(popup)
      if (popup.screen === state.currentScreen) restoreFocus()
    }
  }

  /**
   * Makes a scope outside all screens the current screen, whatever the navigation opens meanwhile. Returns the function
   * that gives the focus back.
   */
  const coverScreens = (cover: string): (() => void) => {
    openRecord(cover)
    covers.push(cover)
    state.currentScreen = cover
    port.leaveCoveredView()
    return () => {
      handleScreenUnmount(cover)
      focusableScreenHistory.delete(nameOf(cover))
      covers = covers.filter(other => other !== cover)
      if (state.currentScreen !== cover) return
      const below = covers.at(-1) ?? navigatedScreen
      awaitFirstFocus(below, recordOf(below)?.lastFocusedId !== undefined)
      restoreFocus()
    }
  }

  /** Whether a first focus can still come, so that a back press is worth holding until then. */
  const canReceiveFocus = (screen?: FocusScreen): boolean =>
    recordOf(screen)?.focusables.some(info => !info.isDisabled) ?? false

  /** Whether the screen's default can take the focus. */
  const canFocusDefault = (screen?: FocusScreen): boolean => {
    const record = recordOf(screen)
    return canTakeFocus(record?.defaultId && record.find(record.defaultId))
  }

  const fireFocusEvent = (event: FocusEvent, screen?: FocusScreen): void =>
    recordOf(screen)?.focusEventEmitter.fireEvent(event)

  /** The platform keeps the focus on another view, so that one counts although the screen's default hasn't had it. */
  const acceptAnyFocus = (): void => {
    const record = recordOf()
    if (record) record.focusedId ??= PLATFORM_CHOICE_ID
  }

  port.connect({
    isInFront,
    onFocusLost: restoreFocus,
    onMoveFromNowhere: startFocus,
    onFocusRefused: acceptAnyFocus,
  })

  return {
    ...registration,

    handleScreenMount,
    handleScreenFocus,
    handleScreenUnmount,
    openPopup,
    coverScreens,
    isInFront,

    handleFocusableFocus,
    handleTextFieldFocus,
    handleFocusRefresh,
    setFocusToFocusable,
    setBlurToFocusable,
    restoreFocus,
    focusById,
    setFocusToDefault: (screen?: FocusScreen): void => fireFocusEvent('RESET_FOCUS', screen),
    isFocusableDefault,
    isCurrentFocusableDefault,
    hasHadFocus,
    canReceiveFocus,
    canFocusDefault,
    isDisabledAllowed,

    isFocusableExistsInHistory,
    setFocusableScreenHistory,
    getCurrentFocusedFocusableId: (): FocusableId | undefined => historyOf()?.focusableId,
    /** Where a screen had the focus last, even before it is mounted again. */
    getRememberedFocusableId: (screen: FocusScreen): FocusableId | undefined => historyOf(screen)?.focusableId,
    getIsPostInitialFocus: (screen?: FocusScreen): boolean | undefined => historyOf(screen)?.isFocusEnabled,
    removeFocusableScreenHistory,
    removeAllFocusableScreenHistory,
    setShouldFireBackAfterFocus: (shouldFire: boolean): void => {
      shouldFireBackAfterFocus = shouldFire
    },
    getShouldFireBackAfterFocus: (): boolean => shouldFireBackAfterFocus,

    addFocusEventListener: ({ focusEventKeyEnum, eventHandler, screen }: FocusEventSubscription) =>
      recordOf(screen)?.focusEventEmitter.addEventListener(focusEventKeyEnum, eventHandler),
    removeFocusEventListener: ({ focusEventKeyEnum, eventHandler, screen }: FocusEventSubscription): void =>
      recordOf(screen)?.focusEventEmitter.removeEventListener(focusEventKeyEnum, eventHandler),
    fireFocusEvent,
  }
}
