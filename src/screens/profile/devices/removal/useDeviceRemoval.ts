import { useState } from 'react'
import type { EnrichedDevice } from '../../../../../integration'
import { useFailures } from '../../../../errors/useFailures'
import { noop } from '../../../../utils/noop'
import { removeDeviceFromHousehold } from './removeDeviceFromHousehold'

const REMOVAL_ACTIONS = ['DeviceStore.removeHouseholdDevice', 'DeviceStore.addDevice']

/** One attempt at a time. */
export const useDeviceRemoval = ({ udid = '' }: EnrichedDevice) => {
  const [isRemoving, setIsRemoving] = useState(false)
  useFailures(actionName => REMOVAL_ACTIONS.includes(actionName), noop)
  const onDelete = async () => {
    if (isRemoving) return
    setIsRemoving(true)
    await removeDeviceFromHousehold(udid)
    setIsRemoving(false)
  }
  return { isRemoving, onDelete }
}
