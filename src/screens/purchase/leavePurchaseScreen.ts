import { navigationServices } from '@/navigation/navigationServices'

/** Goes back one route. As a Back handler, it consumes the press. */
export const leavePurchaseScreen = (): true => {
  navigationServices.goBack()
  return true
}

/** For a television screen that has no use for "Back leads to the default element". */
export const MODAL_FOCUS_OPTIONS = { isModal: true, disableDefaultBackHandler: true }
