import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { isAndroidTV } from '../../platform/device'
import type { RCUKeyHandler } from './createKeyService'
import { rcu } from './rcu'
import { rcuKeys, rcuKeysDown } from './rcuKeys'

export interface HandleRCUOptions {
  /** While true there is no subscription. */
  skip?: boolean | undefined
  /** Asks for one kind of event on Android TV. */
  event?: 'KeyDown' | 'KeyUp' | undefined
}

const isHeardOnKeyDown = (key: number, event: HandleRCUOptions['event']): boolean =>
  isAndroidTV && (event ? event === 'KeyDown' : rcuKeysDown.includes(key))

let blocks = 0

/** For a modal above all screens, which stay mounted and focused below it: while it shows, their keys do nothing. */
export const useKeyBlock = (): void =>
  useEffect(() => {
    blocks++
    return () => {
      blocks--
    }
  }, [])

const ALWAYS_HEARD = [rcuKeys.RCU_POWER, rcuKeys.RCU_SETTINGS_KEY]

/** Subscribes to one key of the remote control while the view is mounted. */
export const useHandleRCU = (key: number, handler: RCUKeyHandler, { skip = false, event }: HandleRCUOptions = {}) => {
  useEffect(() => {
    if (skip) return
    // Whoever waits for the release of a held key must get it.
    const isAlwaysHeard = event === 'KeyUp' || ALWAYS_HEARD.includes(key)
    const subscribe = isHeardOnKeyDown(key, event) ? rcu.addEventListenerDown : rcu.addEventListenerUp
    return subscribe(key, keyEvent => {
      if (blocks === 0 || isAlwaysHeard) handler(keyEvent)
    })
  }, [key, handler, skip, event])
}

/** Like `useHandleRCU`, but only while the view's screen is focused. */
export const useFocusHandleRCU = (key: number, handler: RCUKeyHandler, options: HandleRCUOptions = {}) => {
  const isFocused = useIsFocused()
  useHandleRCU(key, handler, { ...options, skip: options.skip || !isFocused })
}
