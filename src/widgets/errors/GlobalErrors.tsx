import { observer } from 'mobx-react-lite'
import { ErrorType } from '@/errors/ErrorType'
import { getBlockingError } from './getBlockingError'
import { ErrorModalCriticalError } from './global/ErrorModalCriticalError'
import { ErrorModalCriticalOffline } from './global/ErrorModalCriticalOffline'
import { ErrorModalUpdate } from './global/ErrorModalUpdate'
import { isUpdateRequired } from './isUpdateRequired'

/** Blocks the application after a failure that it can't go on from by itself. */
export const GlobalErrors = observer(() => {
  if (isUpdateRequired()) return <ErrorModalUpdate />
  const error = getBlockingError()
  if (!error) return null
  return error === ErrorType.Offline ? <ErrorModalCriticalOffline /> : <ErrorModalCriticalError />
})
