import { stores } from '../../container'

/** The one of the two PIN stores that the application's parameters choose. */
export const activePinStore = () =>
  stores.appParamsStore.params.useParentalPinStoreDepreciated
    ? stores.parentalPinStoreDepreciated
    : stores.parentalPinStore
