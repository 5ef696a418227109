import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import { createFocusChoice } from './createFocusChoice'
import { createFocusHistory } from './createFocusHistory'
import { createFocusScreens, type FocusScreen } from './createFocusScreens'
import { createFrontScreen } from './createFrontScreen'
import { createOkShield } from './createOkShield'
import { type FocusableId, getFormattedFocusableIdString } from './focusableId'
import type { FocusHostView, FocusPort } from './port/FocusPort'
import type { FocusEvent } from './ScreenFocusRecord'

const TEXT_FIELD_ID: FocusableId = { group: 'textField', id: 'textField' }
const PLATFORM_CHOICE_ID: FocusableId = { group: 'platformChoice', id: 'platformChoice' }

interface FocusEventSubscription {
  focusEventKeyEnum: FocusEvent
  eventHandler: () => void
  screen?: FocusScreen
}

interface RegistryOptions {
  port: FocusPort
  isTVOS: boolean
  log: (message: string) => void
  /** Hears every key of the remote control. */
  onPress?: () => void
}

/**
 * Which elements of each screen can hold the focus, which of them holds it, and which gets it next.
 * A screen's record belongs to its mounted instance, its history to its name.
 */
export const createFocusRegistry = ({ port, isTVOS, log, onPress }: RegistryOptions) => {
  const screens = createFocusScreens({
    port,
    log,
    onOpened: record => {
      record.focusEventEmitter.addEventListener('RESET_FOCUS', () => choice.focusDefault(record))
      record.focusEventEmitter.addEventListener('REFRESH_FOCUS', () => choice.refreshFocus(record))
    },
    onReady: record => choice.focusReadyScreen(record),
  })
  const { state, focusScreens, toKey, recordOf, openRecord, closeRecord, isRecordReady, ...registration } = screens
  const { fireFocusEvent, isFocusableDefault } = registration
  const history = createFocusHistory(screens)
  const { historyOf, hasHadFocus, isFocusableExistsInHistory, setFocusableScreenHistory } = history
  const choice = createFocusChoice({ screens, history, port })
  const { isInFront, restoreFocus, startFocus } = choice
  const okShield = createOkShield()
  const front = createFrontScreen({ screens, history, choice, port, okShield })

  /** Whether a native focus event counts. Until the screen has had its first focus, few do. */
  const handleFocusableFocus = ({
    focusableId,
    requestFocus,
  }: {
    focusableId: FocusableId
    requestFocus: boolean
  }): boolean => {
    const asks = requestFocus || shallowObjectCompare(recordOf()?.defaultId, focusableId)
    const isAwaited = (asks && !historyOf()?.historyEnabled) || isFocusableExistsInHistory(focusableId)
    if (hasHadFocus() || isAwaited) {
      const { isLedByViewer, lastFocusedId } = recordOf() ?? {}
      if (!isLedByViewer && !shallowObjectCompare(lastFocusedId, focusableId)) okShield.raise()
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

  /** The platform keeps the focus on another view, so that one counts although the screen's default hasn't had it. */
  const acceptAnyFocus = (): void => {
    const record = recordOf()
    if (record) record.focusedId ??= PLATFORM_CHOICE_ID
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

  const handlePress = (isArrow: boolean, isOk = false): void => {
    onPress?.()
    okShield.handlePress(isArrow, isOk)
    const record = recordOf()
    if (record) record.isLedByViewer = isArrow
  }

  const isCurrentFocusableDefault = (): boolean => {
    const focusableId = historyOf()?.focusableId ?? recordOf()?.focusedId
    return Boolean(focusableId && isFocusableDefault(focusableId))
  }

  port.connect({
    isInFront,
    onFocusLost: restoreFocus,
    onMoveFromNowhere: startFocus,
    onFocusRefused: acceptAnyFocus,
  })

  return {
    ...registration,
    ...front,

    isInFront,
    restoreFocus,
    focusById: choice.focusById,
    setFocusToFocusable: choice.setFocusToFocusable,
    offerFocus: choice.offerFocus,
    handleFocusRefresh: choice.handleFocusRefresh,
    canFocusDefault: choice.canFocusDefault,

    hasHadFocus,
    isFocusableExistsInHistory,
    setFocusableScreenHistory,
    removeFocusableScreenHistory: history.removeFocusableScreenHistory,
    removeAllFocusableScreenHistory: history.removeAllFocusableScreenHistory,

    handleFocusableFocus,
    handleTextFieldFocus,
    handlePress,
    /** Something else has come before the viewer, without a change of the focus. */
    holdOk: okShield.raise,
    /** False while OK can only be the second of two quick presses. */
    isOkHeard: okShield.isOkHeard,
    isDisabledAllowed,
    isCurrentFocusableDefault,
    setBlurToFocusable: (view: FocusHostView): void => port.setNativeBlurToFocusable(view),
    setFocusToDefault: (screen?: FocusScreen): void => fireFocusEvent('RESET_FOCUS', screen),
    /** Whether a first focus can still come, so that a back press is worth holding until then. */
    canReceiveFocus: (screen?: FocusScreen): boolean =>
      recordOf(screen)?.focusables.some(info => !info.isDisabled) ?? false,

    getCurrentFocusedFocusableId: (): FocusableId | undefined => historyOf()?.focusableId,
    /** Where a screen had the focus last, even before it is mounted again. */
    getRememberedFocusableId: (screen: FocusScreen): FocusableId | undefined => historyOf(screen)?.focusableId,
    getIsPostInitialFocus: (screen?: FocusScreen): boolean | undefined => historyOf(screen)?.isFocusEnabled,

    setShouldFireBackAfterFocus: (shouldFire: boolean): void => {
      state.isBackHeld = shouldFire
    },
    getShouldFireBackAfterFocus: (): boolean => state.isBackHeld,
    addFocusEventListener: ({ focusEventKeyEnum, eventHandler, screen }: FocusEventSubscription) =>
      recordOf(screen)?.focusEventEmitter.addEventListener(focusEventKeyEnum, eventHandler),
    removeFocusEventListener: ({ focusEventKeyEnum, eventHandler, screen }: FocusEventSubscription): void =>
      recordOf(screen)?.focusEventEmitter.removeEventListener(focusEventKeyEnum, eventHandler),
  }
}
