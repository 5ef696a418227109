/*
 * Keeps a focus record for each mounted screen and counts its registered and laid-out views to
 * tell when the screen is ready. A view is registered first, then made ready, and at the end
 * unregistered, both with the key that registration returned. Once all registered views are ready,
 * SCREEN_READY fires and `onReady` follows. The returned `state` and `focusScreens` are the live
 * objects, shared with the history and the registry; the functions here read the current screen
 * but don't set it.
 */
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import type { FocusLayer } from './FocusLayer'
import { type FocusableId, getFormattedFocusableIdString, isFocusableIdValid } from './focusableId'
import {
  type FocusDirection,
  FocusDirectionEnum,
  type FocusHostView,
  type FocusPort,
  NO_ID_NATIVE_TAG,
} from './port/FocusPort'
import {
  CounterOperationsEnum,
  type FocusableInfo,
  type FocusEvent,
  GroupsMapCountersEnum,
  ScreenFocusRecord,
} from './ScreenFocusRecord'

/** A screen's name or the key of one mounted instance of it; none means the screen in front. */
export type FocusScreen = string | undefined

/**
 * A direction that is missing or undefined has no target, and the platform is told so.
 */
export type NextFocusTargets = Partial<Record<FocusDirection, FocusableId | undefined>>

interface FrontState {
  /** The screen that the navigation shows, or the scope that covers all screens. */
  currentScreen: FocusScreen
  /** A Back press waits for the screen's first focus. */
  isBackHeld: boolean
}

interface FocusScreensOptions {
  port: FocusPort
  log: (message: string) => void
  onOpened: (record: ScreenFocusRecord) => void
  /** All views of a screen are laid out and their tags known. */
  onReady: (record: ScreenFocusRecord) => void
}

/**
 * Parts the name from the instance number. A screen's own name must not contain it, or `nameOf`
 * would cut the name short.
 */
const INSTANCE_MARK = ' #'

const directions = [
  FocusDirectionEnum.right,
  FocusDirectionEnum.left,
  FocusDirectionEnum.down,
  FocusDirectionEnum.up,
] as const

/** The name that a screen's key was made of. */
export const nameOf = (screen: FocusScreen): FocusScreen => screen?.split(INSTANCE_MARK)[0]

/** The mounted screens and what can hold the focus on each of them. */
export const createFocusScreens = ({ port, log, onOpened, onReady }: FocusScreensOptions) => {
  // The order of opening matters: `toKey` takes the last match. The key can be undefined when a
  // view registers before any screen is current.
  const focusScreens = new Map<FocusScreen, ScreenFocusRecord>()
  const state: FrontState = { currentScreen: undefined, isBackHeld: false }
  // Only goes up, so the key of a closed screen isn't given out again.
  let lastInstance = 0

  /** Resolves a name or key to a mounted instance, preferring the current one. */
  const toKey = (screen: FocusScreen): FocusScreen => {
    if (screen === undefined || screen === nameOf(state.currentScreen)) return state.currentScreen
    if (focusScreens.has(screen)) return screen
    // For 'details' with 'details #1' and 'details #2' mounted, the one opened last, #2, is taken,
    // unless #1 is current. A screen that isn't mounted comes back unchanged, and looking up its
    // record then gives undefined.
    return [...focusScreens.keys()].findLast(key => nameOf(key) === screen) ?? screen
  }

  const recordOf = (screen?: FocusScreen): ScreenFocusRecord | undefined => focusScreens.get(toKey(screen))

  const openRecord = (screen: FocusScreen): ScreenFocusRecord => {
    const record = new ScreenFocusRecord()
    focusScreens.set(screen, record)
    // Called once the record is in the map, so that a handler can already find it by its key.
    onOpened(record)
    return record
  }

  const closeRecord = (screen: FocusScreen): void => {
    const key = toKey(screen)
    // The listeners go with the record; a screen mounted again under the same name starts without
    // them.
    focusScreens.get(key)?.focusEventEmitter.clear()
    focusScreens.delete(key)
  }

  /** A key for one mounted instance: a screen can be open several times. */
  const createScreenKey = (name: string): string => {
    lastInstance += 1
    return `${name}${INSTANCE_MARK}${lastInstance}`
  }

  // The counter is changed before the checks, so an error leaves it at the new value. Without a
  // record for the screen nothing is counted.
  const updateGroupsMapCounter = (
    counter: keyof typeof GroupsMapCountersEnum,
    operation: keyof typeof CounterOperationsEnum,
    screen: FocusScreen,
  ): void => {
    const record = focusScreens.get(toKey(screen))
    if (!record) return
    record[GroupsMapCountersEnum[counter]] += operation === CounterOperationsEnum.INCREMENT ? 1 : -1
    const { numOfReadyFocusables: ready, numOfRegisteredFocusables: registered } = record
    if (record[GroupsMapCountersEnum[counter]] < 0) {
      throw new Error(`Negative number in ${counter} counter in screen ${screen}`)
    }
    if (ready > registered) {
      throw new Error(
        `Number of ready focusables(${ready}) exceeded number of registered focusables(${registered}) in screen ${screen}.`,
      )
    }
  }

  // An empty screen isn't ready: 0 of 0 doesn't count.
  const isFocusScreenReady = (registered: number, ready: number): boolean => registered > 0 && ready === registered

  const isRecordReady = (record: ScreenFocusRecord): boolean =>
    isFocusScreenReady(record.numOfRegisteredFocusables, record.numOfReadyFocusables)

  /** Returns the key of the view's own screen, which may not be the current one. */
  const registerFocusable = (focusableId: FocusableId, isDefault: boolean, layer?: FocusLayer): FocusScreen => {
    // Used as it is, without `toKey`, so a layer has to carry the exact key of its screen.
    const screen = layer?.screen ?? state.currentScreen
    const text = `${getFormattedFocusableIdString(focusableId)} to screen ${screen}`
    if (!isFocusableIdValid(focusableId)) throw new Error(`Invalid focusable Id. Failed registering ${text}`)

    // A view can register before its screen has been opened; the record is then made here.
    const record = focusScreens.get(screen) ?? openRecord(screen)
    const group = record.groups.get(focusableId.group) ?? new Map<string, FocusableInfo>()
    record.groups.set(focusableId.group, group)
    // A second view under the same id is logged, but goes on: its entry replaces the first, and
    // the registered count rises again.
    if (group.has(focusableId.id)) log(`Duplicate focusable Id. Failed registering ${text}`)
    group.set(focusableId.id, { focusableId, layer, isReady: false, isDisabled: false })
    if (isDefault) record.addDefault(focusableId)
    updateGroupsMapCounter('REGISTERED', 'INCREMENT', screen)
    return screen
  }

  const unregisterFocusable = (focusableId: FocusableId, screen: FocusScreen): boolean => {
    const id = getFormattedFocusableIdString(focusableId)
    if (!isFocusableIdValid(focusableId)) {
      throw new Error(`Invalid focusable Id. Failed unregistering ${id} from screen ${screen}`)
    }
    const record = focusScreens.get(screen)
    // The screen has gone before its view, which is no error. An unknown view on a mounted screen
    // raises.
    if (!record) return false
    if (!record.groups.has(focusableId.group))
      throw new Error(`Could not find group ${id}. Failed unregisterFocusable.`)
    const info = record.find(focusableId)
    if (!info) throw new Error(`Could not get focusable info ${id}. Failed unregisterFocusable.`)
    record.remove(info)
    // The ready count has to fall first. With 2 of 2 ready, lowering the registered count first
    // would give 2 ready of 1 and raise.
    if (info.isReady) updateGroupsMapCounter('READY', 'DECREMENT', screen)
    updateGroupsMapCounter('REGISTERED', 'DECREMENT', screen)
    return true
  }

  const setFocusableReady = (focusableId: FocusableId, view: FocusHostView, screen: FocusScreen): void => {
    const id = getFormattedFocusableIdString(focusableId)
    if (!isFocusableIdValid(focusableId)) {
      throw new Error(`Invalid focusable Id. Failed setting isReady/nativeTag to ${id}`)
    }
    const record = focusScreens.get(screen)
    if (!record?.groups.has(focusableId.group)) {
      log(`Could not find group ${id}. Failed setFocusableReady.`)
      return
    }
    const info = record.find(focusableId)
    if (!info) {
      log(`Could not find current focusable info ${id}. Failed setFocusableReady.`)
      return
    }
    // Set before the event, since those who hear it may look up the tags.
    Object.assign(info, { isReady: true, nativeTag: port.getNativeTagByRef(view), view })
    updateGroupsMapCounter('READY', 'INCREMENT', screen)
    // Each view that completes the screen fires again, so one that comes late leads to a second
    // SCREEN_READY.
    if (!isRecordReady(record)) return
    record.focusEventEmitter.fireEvent('SCREEN_READY')
    onReady(record)
  }

  const setFocusableDisabled = (focusableId: FocusableId, isDisabled: boolean, screen: FocusScreen): void => {
    // A view that isn't registered is passed over silently, so disabling has to come after
    // registering.
    const info = focusScreens.get(screen)?.find(focusableId)
    if (info) info.isDisabled = isDisabled
  }

  /** Without a default yet, a view that asks for the focus becomes it. */
  const isFocusableDefault = (focusableId: FocusableId, requestFocus?: boolean, screen?: FocusScreen): boolean => {
    const record = recordOf(screen)
    if (!record) return false
    if (!record.defaultId && requestFocus) record.addDefault(focusableId)
    return shallowObjectCompare(record.defaultId, focusableId)
  }

  const fireFocusEvent = (event: FocusEvent, screen?: FocusScreen): void =>
    recordOf(screen)?.focusEventEmitter.fireEvent(event)

  const getNativeTagById = (focusableId: FocusableId, screen?: FocusScreen): number | undefined =>
    recordOf(screen)?.find(focusableId)?.nativeTag

  const setFocusableNextFocusDirections = (
    view: FocusHostView | null,
    targets: NextFocusTargets,
    screen?: FocusScreen,
  ): boolean => {
    // Turns false when a named target has no tag yet; the caller can then call again after more
    // views are laid out. Without a view the targets are only checked.
    let areAllKnown = true
    for (const direction of directions) {
      const target = targets[direction]
      const tag = target && getNativeTagById(target, screen)
      if (target && tag === undefined) areAllKnown = false
      if (!view) continue
      // All four directions are written each time, so a target that has been dropped since the
      // last call is cleared.
      port.setNativeNextFocusDirection({
        direction,
        nextFocusableNativeTag: tag ?? NO_ID_NATIVE_TAG,
        targetFocusableRef: view,
      })
    }
    return areAllKnown
  }

  return {
    state,
    focusScreens,
    toKey,
    recordOf,
    openRecord,
    closeRecord,
    createScreenKey,
    isRecordReady,
    updateGroupsMapCounter,
    isFocusScreenReady,
    registerFocusable,
    unregisterFocusable,
    setFocusableReady,
    setFocusableDisabled,
    isFocusableDefault,
    fireFocusEvent,
    getNativeTagById,
    setFocusableNextFocusDirections,
  }
}

export type FocusScreens = ReturnType<typeof createFocusScreens>
