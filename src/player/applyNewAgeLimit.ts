import { appStore } from '@integration'
import { reaction } from 'mobx'
import { getParentalPinStore } from '@/parental/parentalStores'
import { askForPinAndRestore } from './control/onAppActive'
import { isPlayerAssetRestricted } from './playerRestriction'

/** What plays and a new age limit forbids, perhaps one from another device, waits for the PIN. Returns the disposer. */
export const applyNewAgeLimit = (): (() => void) =>
  reaction(
    () => getParentalPinStore().ageThreshold,
    // A sign-out is no new limit.
    () => appStore.userStore.userData && isPlayerAssetRestricted() && askForPinAndRestore(),
  )
