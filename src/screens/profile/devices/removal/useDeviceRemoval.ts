import type { EnrichedDevice } from '@integration'
import { useState } from 'react'
import { removeDeviceFromHousehold } from './removeDeviceFromHousehold'

/** One attempt at a time. */
export const useDeviceRemoval = ({ udid = '' }: EnrichedDevice) => {
  const [isRemoving, setIsRemoving] = useState(false)
  const onDelete = async () => {
    if (isRemoving) return
    setIsRemoving(true)
    await removeDeviceFromHousehold(udid)
    setIsRemoving(false)
  }
  return { isRemoving, onDelete }
}
