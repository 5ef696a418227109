import { appStore } from '@integration'
import { useCallback, useState } from 'react'
import { setMaxBitrate } from '../control/setMaxBitrate'
import { BITS_IN_MEGABIT } from './bitrateCap'

export const useDataSavingToggle = () => {
  const [dataSaving, setDataSaving] = useState(appStore.userStore.dataSavingMode)

  const setDataSavingMode = useCallback(async (isOn: boolean): Promise<void> => {
    const { userStore } = appStore
    try {
      await userStore.setDataSavingMode(isOn)
    } catch {
      // The viewer has seen the failure and cancelled it.
      return
    }
    const megabits = (userStore.dataSavingMode && userStore.userBitrate) || 0
    setMaxBitrate(megabits * BITS_IN_MEGABIT, { reloadAsset: true })
    setDataSaving(userStore.dataSavingMode)
  }, [])

  return { dataSaving, setDataSavingMode }
}
