/*
 * Clears the recording error from the shared error store on an arrow key, on a timer or on a
 * direct call. The hook ties the first two to a mounted view; `useRecordButton` makes the direct
 * call before each operation, so that an old message doesn't outlast a new attempt.
 */
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useHandleRCU } from '@/focus/keys/useHandleRCU'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { useTimeout } from '@/hooks/useTimeout'
import { sessionStore } from '@/parental/sessionStore'

const RECORDING_ERROR_DISPLAY_MS = 10_000

export const hideRecordingError = (): void => errorStore.clearErrors(ErrorType.RecordingError)

const handleArrow = (): void => {
  // During a PIN check the arrow keys leave the error in place.
  if (!sessionStore.pinCheckInProgress) hideRecordingError()
}

/** Hides the recording error on any arrow key, and after a while if it was there before the view. */
export const useRecordingErrorHiding = (): void => {
  const timeout = useTimeout()
  useRunOnMount(() => {
    if (errorStore.hasError(ErrorType.RecordingError)) timeout.start(hideRecordingError, RECORDING_ERROR_DISPLAY_MS)
  })
  useHandleRCU(rcuKeys.RCU_UP_KEY, handleArrow)
  useHandleRCU(rcuKeys.RCU_DOWN_KEY, handleArrow)
  useHandleRCU(rcuKeys.RCU_LEFT_KEY, handleArrow)
  useHandleRCU(rcuKeys.RCU_RIGHT_KEY, handleArrow)
}
