import { type RefObject, use, useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react'
import type { LayoutChangeEvent, View } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { logger } from '@/logging/logger'
import { isAndroidTV } from '@/platform/device'
import { combineFocusableStyles } from './combineFocusableStyles'
import type { FocusScreen } from './createFocusScreens'
import type { FocusableViewProps } from './FocusableView'
import { FocusLayerContext } from './FocusLayer'
import type { FocusableId } from './focusableId'
import { focusRegistry } from './focusRegistry'

/** Memoises an id by its strings: ids are usually inline literals. */
const useSameId = (focusableId: FocusableId | undefined): FocusableId | undefined => {
  const { group, id } = focusableId ?? {}
  return useMemo(() => (group !== undefined && id !== undefined ? { group, id } : undefined), [group, id])
}

interface Registration {
  screen: FocusScreen
  isReady: boolean
}

const useNextFocusTargets = (
  view: RefObject<View | null>,
  registration: RefObject<Registration | undefined>,
  { nextFocusRight, nextFocusLeft, nextFocusDown, nextFocusUp }: FocusableViewProps,
) => {
  const right = useSameId(nextFocusRight)
  const left = useSameId(nextFocusLeft)
  const down = useSameId(nextFocusDown)
  const up = useSameId(nextFocusUp)

  useEffect(() => {
    if (!right && !left && !down && !up) return
    const screen = registration.current?.screen
    const host = view.current
    const targets = { nextFocusRight: right, nextFocusLeft: left, nextFocusDown: down, nextFocusUp: up }
    const apply = () => {
      focusRegistry.setFocusableNextFocusDirections(host, targets, screen)
    }
    apply()
    // Applies them again when the screen is ready: only then are all tags known.
    const stop = focusRegistry.addFocusEventListener({
      focusEventKeyEnum: 'SCREEN_READY',
      eventHandler: apply,
      screen,
    })
    return () => {
      stop?.()
      focusRegistry.setFocusableNextFocusDirections(host, {}, screen)
    }
  }, [right, left, down, up, view, registration])
}

/** A view without a size can't hold the focus. */
export const isLayoutReady = ({ nativeEvent: { layout } }: LayoutChangeEvent): boolean =>
  layout.width > 0 || layout.height > 0

export const useFocusableView = (props: FocusableViewProps) => {
  const { requestFocus = false, disabled: isDisabled = false, purpose, style, focusedStyle, disableStyle } = props
  const [isFocused, setIsFocused] = useState(false)
  const ref = useRef<View>(null)
  const registration = useRef<Registration>(undefined)
  const isLaidOut = useRef(false)
  const isRemembered = useRef(false)
  const layer = use(FocusLayerContext)
  const latest = useLatest(props)
  const isFocusedNow = useLatest(isFocused)

  /** Runs once the view is both laid out and registered, in either order. */
  const becomeReady = useCallback(() => {
    const registered = registration.current
    if (!registered || registered.isReady || !isLaidOut.current || !ref.current) return
    registered.isReady = true
    const { focusableId, requestFocus } = latest.current
    focusRegistry.setFocusableReady(focusableId, ref.current, registered.screen)
    if (requestFocus || isRemembered.current) focusRegistry.offerFocus(ref.current, focusableId, registered.screen)
  }, [latest])

  useEffect(() => {
    const { focusableId, requestFocus = false } = latest.current
    const screen = focusRegistry.registerFocusable(focusableId, requestFocus, layer)
    registration.current = { screen, isReady: false }
    isRemembered.current = focusRegistry.isFocusableExistsInHistory(focusableId, screen)
    // After the other views of the screen have registered too.
    queueMicrotask(becomeReady)
    return () => {
      registration.current = undefined
      try {
        focusRegistry.unregisterFocusable(focusableId, screen)
      } catch (error) {
        // Thrown for duplicate ids; during an unmount it would crash the application.
        logger.error(error)
      }
    }
  }, [layer, becomeReady, latest])

  useEffect(() => {
    const { focusableId, requestFocus = false } = latest.current
    const screen = registration.current?.screen
    try {
      focusRegistry.isDisabledAllowed(focusableId, isDisabled, requestFocus, screen)
    } catch (error) {
      // Data from the service can disable any button; the registry then picks another view for the first focus.
      logger.error(error)
    }
    focusRegistry.setFocusableDisabled(focusableId, isDisabled, screen)
  }, [isDisabled, latest])

  useNextFocusTargets(ref, registration, props)

  useEffect(() => {
    const registered = registration.current
    if (!registered?.isReady || !ref.current) return
    if (requestFocus) {
      const { focusableId } = latest.current
      // On a screen without a default it becomes the default.
      focusRegistry.isFocusableDefault(focusableId, requestFocus, registered.screen)
      focusRegistry.setFocusToFocusable(ref.current, focusableId, registered.screen)
    } else focusRegistry.setBlurToFocusable(ref.current)
  }, [requestFocus, latest])

  // On a weak box the second of two quick presses comes before any other effect.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs when the purpose changes.
  useLayoutEffect(() => {
    if (isFocusedNow.current) focusRegistry.holdOk()
  }, [purpose, isFocusedNow])

  const handleOnFocus = useCallback(() => {
    const { focusableId, requestFocus = false, onFocus } = latest.current
    if (!focusRegistry.handleFocusableFocus({ focusableId, requestFocus })) return
    isRemembered.current = false
    onFocus?.()
    setIsFocused(true)
  }, [latest])

  const handleOnBlur = useCallback(() => {
    latest.current.onBlur?.()
    setIsFocused(false)
  }, [latest])

  const handleOnLayout = useCallback(
    (event: LayoutChangeEvent) => {
      const hasSize = isLayoutReady(event)
      // Android TV detaches a covered screen, so its views are laid out again when it returns.
      const isBack = isAndroidTV && hasSize && !isLaidOut.current
      isLaidOut.current = hasSize
      becomeReady()
      const { focusableId } = latest.current
      if (isBack && ref.current && focusRegistry.handleFocusRefresh(focusableId)) {
        focusRegistry.setFocusToFocusable(ref.current, focusableId, registration.current?.screen)
      }
      latest.current.onLayout?.(event)
    },
    [becomeReady, latest],
  )

  const handleOnPress = useCallback(() => {
    const { disabled, removeScreenHistoryOnPress, onPress } = latest.current
    if (disabled || !registration.current?.isReady) return
    if (removeScreenHistoryOnPress) focusRegistry.removeFocusableScreenHistory()
    onPress?.()
  }, [latest])

  const focusableStyle = useMemo(
    () => combineFocusableStyles({ isDisabled, isFocused, style, focusedStyle, disableStyle }),
    [isDisabled, isFocused, style, focusedStyle, disableStyle],
  )

  return { ref, isDisabled, focusableStyle, handleOnFocus, handleOnBlur, handleOnLayout, handleOnPress }
}
