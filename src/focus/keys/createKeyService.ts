import { createEventEmitter, type EventEmitter } from '@/utils/createEventEmitter'
import { noop } from '@/utils/noop'
import { keyMap } from './keyMap'
import { RCU_KEY_DOWN, type RCUKeyAction } from './rcuKeys'

export interface RCUKeyEvent {
  key: number
}

export type RCUKeyHandler = (event: RCUKeyEvent) => void
export type RCUKeyFilter = (key: number) => boolean

/** Returns false for a held key that comes again too early. */
export type DeliverKey = (action: RCUKeyAction, key: number) => boolean

/**
 * Starts the delivery of the platform's keys and returns the function that stops it. `repeatPress` is for held keys on
 * Apple TV, where handlers listen to key-up: it delivers key-down and key-up, at the pace of the throttle.
 */
export type KeySource = (deliver: DeliverKey, repeatPress: (key: number) => boolean) => () => void

interface ListenOptions {
  /** Also while the keys are blocked. */
  isAlwaysHeard?: boolean
}

const DEFAULT_THROTTLE_MS = 125
const NEVER_BLOCKED: readonly number[] = [keyMap.RCU_POWER, keyMap.RCU_SETTINGS_KEY]

/** `onPress` hears every press, also of a blocked key. `isMeant` tells whether a key's handlers may hear it now. */
export const createKeyService = (
  startKeySource: KeySource,
  onPress: (key: number) => void = noop,
  isMeant: RCUKeyFilter = () => true,
) => {
  const keyEventEmitterDown = createEventEmitter<number>()
  const keyEventEmitterUp = createEventEmitter<number>()
  const heldKeys = new Map<number, number>()
  let throttle: { interval: number; filter?: RCUKeyFilter | undefined } = { interval: DEFAULT_THROTTLE_MS }
  let stopSource: (() => void) | undefined
  /** The keys of each block; undefined stands for all. */
  const blocks = new Set<{ keys: readonly number[] | undefined }>()

  const intervalOf = (key: number): number =>
    !throttle.filter || throttle.filter(key) ? throttle.interval : DEFAULT_THROTTLE_MS

  const isBlocked = (key: number): boolean =>
    !NEVER_BLOCKED.includes(key) && [...blocks].some(({ keys }) => !keys || keys.includes(key))

  // Only the repeats of a held key are throttled; separate presses are all delivered.
  const deliver: DeliverKey = (action, key) => {
    // Apple TV doesn't tell when some keys go down.
    if (action === RCU_KEY_DOWN || !heldKeys.has(key)) onPress(key)
    if (action === RCU_KEY_DOWN) {
      const lastDelivery = heldKeys.get(key)
      const now = performance.now()
      if (lastDelivery !== undefined && now - lastDelivery < intervalOf(key)) return false
      heldKeys.set(key, now)
      keyEventEmitterDown.fireEvent(key)
    } else {
      heldKeys.delete(key)
      keyEventEmitterUp.fireEvent(key)
    }
    return true
  }

  const repeatPress = (key: number): boolean => {
    const isDelivered = deliver(RCU_KEY_DOWN, key)
    if (isDelivered) keyEventEmitterUp.fireEvent(key)
    return isDelivered
  }

  const listenTo =
    (emitter: EventEmitter<number>) =>
    (key: number, handler: RCUKeyHandler, { isAlwaysHeard = false }: ListenOptions = {}) =>
      emitter.addEventListener(key, event => {
        if (isAlwaysHeard || (!isBlocked(key) && isMeant(key))) handler(event)
      })

  return {
    ...keyMap,
    keyEventEmitterUp,

    /** Starting again stops the previous source, so that no key is delivered twice. */
    init(): () => void {
      stopSource?.()
      const stop = startKeySource(deliver, repeatPress)
      stopSource = stop
      return () => {
        if (stopSource !== stop) return
        stopSource = undefined
        heldKeys.clear()
        stop()
      }
    },

    addEventListenerDown: listenTo(keyEventEmitterDown),
    addEventListenerUp: listenTo(keyEventEmitterUp),

    /**
     * Keeps all keys, or the given ones, from their handlers until the returned function is called. Arrows still move
     * the focus.
     */
    block(keys?: readonly number[]): () => void {
      const block = { keys }
      blocks.add(block)
      return () => void blocks.delete(block)
    },

    /** Lets a held key through at most once per interval, or only the keys that the filter names. */
    setKeyEventThrottle(interval: number, filter?: RCUKeyFilter): void {
      throttle = { interval, filter }
    },
    resetToDefaultEventThrottle(): void {
      throttle = { interval: DEFAULT_THROTTLE_MS }
    },
  }
}
