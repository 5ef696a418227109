import { type RefObject, useCallback } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { sessionStore } from '@/parental/sessionStore'
import { clamp } from '@/utils/numbers'
import type { TopMenuState } from './useTopMenu'

/** Left and right move the highlight. Always subscribed: a key may come before the bar has rendered its focus. */
export const useTopMenuHandleRCU = (menu: TopMenuState, hasFocus: RefObject<boolean>): void => {
  const { firstIndex, lastIndex, getHighlight, setHighlight } = menu
  const step = useCallback(
    (by: 1 | -1) => {
      if (!hasFocus.current || sessionStore.pinCheckInProgress) return
      setHighlight(clamp(getHighlight() + by, firstIndex, lastIndex))
      errorStore.clearErrors(ErrorType.PageNotFoundError)
    },
    [firstIndex, lastIndex, getHighlight, setHighlight, hasFocus],
  )
  const onRight = useCallback(() => step(1), [step])
  const onLeft = useCallback(() => step(-1), [step])
  useFocusHandleRCU(rcuKeys.RCU_RIGHT_KEY, onRight)
  useFocusHandleRCU(rcuKeys.RCU_LEFT_KEY, onLeft)
}
