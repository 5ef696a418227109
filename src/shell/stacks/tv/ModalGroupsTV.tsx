import { getRouteId } from '@/navigation/getRouteId'
import { Screens } from '@/navigation/Screens'
import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '@/navigation/screenOptions'
import { isAndroidTV } from '@/platform/device'
import { Group, Screen } from '../Stack'

/** The main stack's transparent modals, opaque modals and popups. */
export const ModalGroupsTV = () => (
  <Group>
    <Group screenOptions={transparentModalWithoutAnimationScreenOptions}>
      <Screen
        name={Screens.DeleteDeviceModalScreen}
        getComponent={() =>
          require('@/screens/profile/devices/removal/DeleteDeviceModalScreenTV').DeleteDeviceModalScreenTV
        }
      />
      <Screen
        name={Screens.DeviceRemovalFrequencyModal}
        getComponent={() =>
          require('@/screens/profile/devices/removal/DeviceRemovalFrequencyModal').DeviceRemovalFrequencyModal
        }
      />
      <Screen
        name={Screens.LogoutModal}
        getComponent={() => require('@/screens/profile/logout/LogoutModal').LogoutModal}
      />
      <Screen name={Screens.ExitPopup} getComponent={() => require('@/screens/exit/ExitPopup').ExitPopup} />
      {isAndroidTV && (
        <Screen
          name={Screens.DigitalWizardModal}
          getId={getRouteId}
          getComponent={() => require('@/screens/digits/DigitalWizardModal').DigitalWizardModal}
        />
      )}
      <Screen
        name={Screens.PurchasePinScreen}
        getComponent={() => require('@/screens/purchase/rent/tv/PurchasePinScreenTV').PurchasePinScreenTV}
      />
    </Group>
    <Group screenOptions={modalWithoutAnimationScreenOptions}>
      <Screen
        name={Screens.DetailsScreenOverlay}
        getId={getRouteId}
        getComponent={() => require('@/screens/details/tv/DetailsScreenTV').DetailsScreenTV}
      />
      <Screen
        name={Screens.PlayerRecordButtonsOverlay}
        getComponent={() => require('@/screens/details/record/PlayerRecordButtonsOverlay').PlayerRecordButtonsOverlay}
      />
      <Screen
        name={Screens.PurchaseScreen}
        getComponent={() => require('@/screens/purchase/package/PurchaseScreenTV').PurchaseScreenTV}
      />
      <Screen
        name={Screens.RedirectScreen}
        getComponent={() => require('@/screens/purchase/RedirectScreen').RedirectScreen}
      />
    </Group>
    <Group screenOptions={commonScreenPopupOptions}>
      <Screen
        name={Screens.ProfileSelectLanguagePopup}
        getComponent={() =>
          require('@/screens/profile/languages/tv/ProfileSelectLanguagePopup').ProfileSelectLanguagePopup
        }
      />
      <Screen
        name={Screens.EnterPinPopup}
        getComponent={() => require('@/screens/enterPin/tv/EnterPinPopupTV').EnterPinPopupTV}
      />
      <Screen name={Screens.DialogPopup} getComponent={() => require('@/screens/dialog/DialogPopupTV').DialogPopupTV} />
      <Screen
        name={Screens.ActivationModal}
        getComponent={() => require('@/screens/purchase/activation/ActivationModalTV').ActivationModalTV}
      />
      <Screen
        name={Screens.ProviderEntitlementsModal}
        getComponent={() =>
          require('@/screens/purchase/entitlements/ProviderEntitlementsModal').ProviderEntitlementsModal
        }
      />
    </Group>
  </Group>
)
