import { observer } from 'mobx-react-lite'
import { type ComponentType, useEffect } from 'react'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { type EnterPinPopupParams, WRONG_PIN_TIMEOUT } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'

interface RouteProps {
  route: { params?: EnterPinPopupParams }
}

export interface LockOutProps {
  onPinEntered: (isCorrect: boolean) => void
  wrongPinBlock: boolean
  /** The length of the lock-out. */
  minutes: number
}

export type EnterPinPopupProps = RouteProps & LockOutProps

/** Counted, because a popup that is being replaced unmounts after its successor has mounted. */
let mountedPopups = 0

const markPinCheck = () => {
  mountedPopups++
  sessionStore.pinCheckInProgress = true
  return () => {
    if (--mountedPopups === 0) sessionStore.pinCheckInProgress = false
  }
}

/** Gives a PIN popup the session's lock-out. */
export const enterPinPopupWrapper = (Popup: ComponentType<EnterPinPopupProps>) =>
  observer((props: RouteProps) => {
    useEffect(markPinCheck, [])
    return (
      <Popup
        {...props}
        onPinEntered={sessionStore.countPinEntry}
        wrongPinBlock={sessionStore.wrongPinBlock}
        minutes={WRONG_PIN_TIMEOUT / ONE_MINUTE_MILLISECONDS}
      />
    )
  })
