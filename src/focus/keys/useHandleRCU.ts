import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { isAndroidTV } from '../../platform/device'
import type { RCUKeyHandler } from './createKeyService'
import { rcu } from './rcu'
import { rcuKeysDown } from './rcuKeys'

export interface HandleRCUOptions {
  /** While true there is no subscription. */
  skip?: boolean | undefined
  /** Asks for one kind of event on Android TV. */
  event?: 'KeyDown' | 'KeyUp' | undefined
}

const isHeardOnKeyDown = (key: number, event: HandleRCUOptions['event']): boolean =>
  isAndroidTV && (event ? event === 'KeyDown' : rcuKeysDown.includes(key))

/** Subscribes to one key of the remote control while the view is mounted. */
export const useHandleRCU = (key: number, handler: RCUKeyHandler, { skip = false, event }: HandleRCUOptions = {}) => {
  useEffect(() => {
    if (skip) return
    return isHeardOnKeyDown(key, event) ? rcu.addEventListenerDown(key, handler) : rcu.addEventListenerUp(key, handler)
  }, [key, handler, skip, event])
}

/** Like `useHandleRCU`, but only while the view's screen is focused. */
export const useFocusHandleRCU = (key: number, handler: RCUKeyHandler, options: HandleRCUOptions = {}) => {
  const isFocused = useIsFocused()
  useHandleRCU(key, handler, { ...options, skip: options.skip || !isFocused })
}
