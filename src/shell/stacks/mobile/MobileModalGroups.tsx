/*
 * Declares the mobile screens that open over the main stack, grouped by how they are presented.
 * Each group hands its `screenOptions` to the screens inside it, so moving a screen to another
 * group changes its look and animation. The functions return plain elements and are called, not
 * rendered, down to the one that joins them for the main stack. Each `getComponent` loads its
 * module only when the screen is first needed, which keeps these modules out of the start.
 */
import { getRouteId } from '@/navigation/getRouteId'
import { Screens } from '@/navigation/Screens'
import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalScreenOptions,
  transparentModalWithAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '@/navigation/screenOptions'
import { Group, Screen } from '../Stack'

/**
 * Kept apart from the next group because the animation is set per group, not per screen.
 */
export const TransparentModalsWithAnimation = () => (
  <Group screenOptions={transparentModalWithAnimationScreenOptions}>
    <Screen
      name={Screens.DetailsRecordButtonsModal}
      getComponent={() => require('@/screens/details/record/DetailsRecordButtonsModal').DetailsRecordButtonsModal}
    />
  </Group>
)

/**
 * Holds short decisions such as removing a device or entering a purchase PIN.
 */
export const TransparentModalsWithoutAnimation = () => (
  <Group screenOptions={transparentModalWithoutAnimationScreenOptions}>
    <Screen
      name={Screens.DeleteDeviceModalScreen}
      getComponent={() =>
        require('@/screens/profile/devices/removal/DeleteDeviceModalScreenMobile').DeleteDeviceModalScreenMobile
      }
    />
    <Screen
      name={Screens.DeviceRemovalFrequencyModal}
      getComponent={() =>
        require('@/screens/profile/devices/removal/DeviceRemovalFrequencyModal').DeviceRemovalFrequencyModal
      }
    />
    <Screen
      name={Screens.PlayerRecordButtonsOverlay}
      getComponent={() => require('@/screens/details/record/PlayerRecordButtonsOverlay').PlayerRecordButtonsOverlay}
    />
    <Screen
      name={Screens.PurchasePinScreen}
      getComponent={() => require('@/screens/purchase/rent/mobile/PurchasePinScreenMobile').PurchasePinScreenMobile}
    />
  </Group>
)

/**
 * `DetailsScreenOverlay` shows the same component as `DetailsScreen` in the main group, under its
 * own name because names must be unique within a navigator. `getId` lets the stack tell routes of
 * the same name apart by their parameters, so one details page can open on top of another.
 */
export const ModalsWithoutAnimation = () => (
  <Group screenOptions={modalWithoutAnimationScreenOptions}>
    <Screen
      name={Screens.DetailsScreenOverlay}
      getId={getRouteId}
      getComponent={() => require('@/screens/details/DetailsScreen').DetailsScreenMobile}
    />
    <Screen
      name={Screens.PurchaseScreen}
      getComponent={() => require('@/screens/purchase/package/PurchaseScreenMobile').PurchaseScreenMobile}
    />
    <Screen
      name={Screens.RedirectScreen}
      getComponent={() => require('@/screens/purchase/RedirectScreen').RedirectScreen}
    />
  </Group>
)

/**
 * The outer group sets no options and only joins two presentations: the selection screens as
 * transparent modals, and the dialogs, PIN entry and purchase popups with the common popup
 * options. A new screen belongs in the inner group whose options it needs.
 */
export const TransparentModals = () => (
  <Group>
    <Group screenOptions={transparentModalScreenOptions}>
      <Screen
        name={Screens.SeasonSelectModal}
        getComponent={() => require('@/screens/details/mobile/episodes/SeasonSelectModal').SeasonSelectModal}
      />
      <Screen
        name={Screens.SubscriptionsScreen}
        getComponent={() =>
          require('@/screens/profile/subscriptions/SubscriptionsScreenMobile').SubscriptionsScreenMobile
        }
      />
      <Screen
        name={Screens.MultipleRentOptionsModal}
        getComponent={() => require('@/screens/purchase/rent/mobile/MultipleRentOptionsModal').MultipleRentOptionsModal}
      />
    </Group>
    <Group screenOptions={commonScreenPopupOptions}>
      <Screen
        name={Screens.EnterPinPopup}
        getComponent={() => require('@/screens/enterPin/mobile/EnterPinPopupMobile').EnterPinPopupMobile}
      />
      <Screen
        name={Screens.DialogPopup}
        getComponent={() => require('@/screens/dialog/DialogPopupMobile').DialogPopupMobile}
      />
      <Screen
        name={Screens.ActivationModal}
        getComponent={() => require('@/screens/purchase/activation/ActivationModalMobile').ActivationModalMobile}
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

/**
 * The calls must stay calls: written as JSX tags, these functions would be unknown components to
 * the navigator, which throws on them.
 */
export const MobileModalGroups = () => (
  <Group>
    {TransparentModalsWithAnimation()}
    {TransparentModalsWithoutAnimation()}
    {ModalsWithoutAnimation()}
    {TransparentModals()}
  </Group>
)
