import { stores } from '../../container'

/**
 * The household whose PINs are asked for. Its locks are kept under this id: they outlast a sign-out, and the next
 * household has its own.
 */
export const getPinOwner = (): number | undefined => stores.userStore.userData?.householdId
