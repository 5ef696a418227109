import { appStore, UIDAPresentationTypeEnum } from '@integration'
import { useMemo } from 'react'
import { getProfileSectionTheme } from '../getProfileSectionTheme'
import { useSectionLoad } from '../parts/useSectionLoad'

const loadHousehold = async (): Promise<void> => {
  await appStore.deviceStore.getDeviceList()
  await appStore.concurrencyStore.getConcurrencyLimitations()
}

/** The household's devices, newest first, and its limits. Refreshes both at mount. For observers. */
export const useDevicesManagement = () => {
  const { householdList: devices, householdTotalCount } = appStore.deviceStore
  const { household } = appStore.concurrencyStore
  const householdList = useMemo(
    () => [...devices].sort((a, b) => (b.activatedOn ?? 0) - (a.activatedOn ?? 0)),
    [devices],
  )
  const isReady = household !== undefined && devices.length > 0 && householdTotalCount > 0
  const { hasFailed, reload } = useSectionLoad(loadHousehold, isReady)
  return {
    householdList,
    household,
    theme: getProfileSectionTheme(UIDAPresentationTypeEnum.devices),
    isReady,
    // Removing this device signs the viewer out, which empties the list.
    hasFailed: hasFailed && !appStore.loginStore.isAnonymous,
    reload,
  }
}
