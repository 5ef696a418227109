import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { EnterPinPopupCallbackId } from '@/parental/pinConstants'
import { DTButton } from '../frame/DTButton'

const openPopup = () => {
  // At each opening: the popup frees the id when it closes.
  callbackManager.subscribe([{ id: EnterPinPopupCallbackId.confirm, cb: navigationServices.goBack }])
  navigationServices.navigate(Screens.EnterPinPopup, undefined, 'EnterPinPopup-key')
}

const PinCodeDevtools = () => (
  <DTButton title="Open PIN Code popup" focusId="openPin" requestFocus onPress={openPopup} />
)

export { PinCodeDevtools as PinCodeDevtoolsMobile, PinCodeDevtools as PinCodeDevtoolsTV }
