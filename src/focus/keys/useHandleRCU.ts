import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { isAndroidTV } from '@/platform/device'
import { suspendArrowForwarding } from '@/platform/nativeModules/arrowForwarding'
import type { RCUKeyHandler } from './createKeyService'
import { rcu } from './rcu'
import { rcuKeysDown } from './rcuKeys'

export interface HandleRCUOptions {
  /** While true there is no subscription. */
  skip?: boolean | undefined
  /** Asks for one kind of event on Android TV. */
  event?: 'KeyDown' | 'KeyUp' | undefined
}

const ARROW_KEYS = [rcu.RCU_UP_KEY, rcu.RCU_DOWN_KEY, rcu.RCU_LEFT_KEY, rcu.RCU_RIGHT_KEY]

const isHeardOnKeyDown = (key: number, event: HandleRCUOptions['event']): boolean =>
  isAndroidTV && (event ? event === 'KeyDown' : rcuKeysDown.includes(key))

/**
 * For a modal above all screens, which stay mounted and focused below it: while it shows, all their keys or the given
 * ones do nothing, and the arrows lead from one of its buttons to the next.
 */
export const useKeyBlock = (keys?: readonly number[]): void =>
  useEffect(() => {
    const releaseKeys = rcu.block(keys)
    const resumeForwarding = suspendArrowForwarding()
    return () => {
      releaseKeys()
      resumeForwarding()
    }
  }, [keys])

/** For a popup in a window of its own. Below it, a television's view still has the focus and would take the arrows. */
export const useArrowBlock = (): void => useKeyBlock(ARROW_KEYS)

/** Subscribes to one key of the remote control while the view is mounted. */
export const useHandleRCU = (key: number, handler: RCUKeyHandler, { skip = false, event }: HandleRCUOptions = {}) => {
  useEffect(() => {
    if (skip) return
    const subscribe = isHeardOnKeyDown(key, event) ? rcu.addEventListenerDown : rcu.addEventListenerUp
    // Whoever waits for the release of a held key must get it.
    return subscribe(key, handler, { isAlwaysHeard: event === 'KeyUp' })
  }, [key, handler, skip, event])
}

/** Like `useHandleRCU`, but only while the view's screen is focused. */
export const useFocusHandleRCU = (key: number, handler: RCUKeyHandler, options: HandleRCUOptions = {}) => {
  const isFocused = useIsFocused()
  useHandleRCU(key, handler, { ...options, skip: options.skip || !isFocused })
}
