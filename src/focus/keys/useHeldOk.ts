import { useCallback, useRef } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { rcuKeys } from './rcuKeys'
import { useHandleRCU } from './useHandleRCU'

/**
 * For a key on screen that deletes: a held OK presses it again and again, as the remote control's own key does. Returns
 * what the view does with a press. Only Android TV repeats OK.
 */
export const useHeldOk = (press: () => void, isFocused: boolean): (() => void) => {
  const latest = useLatest(press)
  /** How often the key has gone down since the last release, which comes before the view's press or after it. */
  const downs = useRef(0)
  const wasHeld = useRef(false)

  const repeat = useCallback(() => {
    downs.current += 1
    wasHeld.current = downs.current > 1
    if (wasHeld.current) latest.current()
  }, [latest])
  const release = useCallback(() => {
    downs.current = 0
  }, [])
  useHandleRCU(rcuKeys.RCU_OK_KEY, repeat, { skip: !isFocused, event: 'KeyDown' })
  useHandleRCU(rcuKeys.RCU_OK_KEY, release, { skip: !isFocused, event: 'KeyUp' })

  return useCallback(() => {
    if (!wasHeld.current) latest.current()
    wasHeld.current = false
  }, [latest])
}
