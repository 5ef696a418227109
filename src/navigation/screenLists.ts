import { navigationServices } from './navigationServices'
import { type ScreenName, Screens } from './Screens'

/** Screens that no global key may leave, and over which no global error is drawn, nor over their popups. */
export const SERVICE_SCREENS: readonly string[] = [
  Screens.DevtoolsScreen,
  Screens.DevtoolsItemScreen,
  Screens.AuthenticateScreen,
  Screens.SignInEmailPasswordScreen,
  Screens.ForgotPasswordScreen,
  Screens.AuthenticatePINScreen,
  Screens.AuthenticateServicesScreen,
  Screens.DevicesLimitReachedScreen,
  Screens.DeleteDeviceModalScreen,
  Screens.DeviceRemovalFrequencyModal,
  Screens.MigrationErrorScreen,
]

export const PLAYBACK_SCREENS: readonly ScreenName[] = [Screens.PlayerScreen, Screens.MosaicScreen]

export const POPUPS: readonly string[] = [Screens.EnterPinPopup]

/** Lie over another screen without leaving it. */
const OVERLAYS: readonly string[] = [
  ...POPUPS,
  Screens.DialogPopup,
  Screens.DigitalWizardModal,
  Screens.ExitPopup,
  Screens.LogoutModal,
  Screens.PlayerSettings,
  Screens.PlayerRecordButtonsOverlay,
  Screens.DetailsRecordButtonsModal,
  Screens.SeasonSelectModal,
  Screens.MultipleRentOptionsModal,
  Screens.PurchasePinScreen,
  Screens.RedirectScreen,
  Screens.ActivationModal,
  Screens.ProviderEntitlementsModal,
]

/** The screen where the viewer is, also while something lies over it, such as `ignored`. */
export const getFrontScreen = (ignored?: ScreenName) =>
  navigationServices.findInFront(({ name }) => !OVERLAYS.includes(name) && name !== ignored)

export enum ScreensListEnum {
  Service = 'Service',
  Playback = 'Playback',
  Epg = 'EPG',
  Search = 'Search',
}

const SCREENS_BY_KIND = {
  [ScreensListEnum.Service]: SERVICE_SCREENS,
  [ScreensListEnum.Playback]: PLAYBACK_SCREENS,
  [ScreensListEnum.Epg]: [Screens.EPGScreen],
  [ScreensListEnum.Search]: [Screens.SearchScreen],
}

export const getScreensList = (kinds: readonly ScreensListEnum[]): string[] =>
  Object.values(ScreensListEnum).flatMap(kind => (kinds.includes(kind) ? SCREENS_BY_KIND[kind] : []))

export const isInBlockedScreens = (screens: readonly string[]): boolean =>
  screens.includes(navigationServices.getCurrentScreen())

export const isServiceScreen = (): boolean => SERVICE_SCREENS.includes(getFrontScreen()?.name ?? '')

/** Whether a popup covers one of these screens. */
export const isPopupOnScreen = (screens: readonly string[]): boolean =>
  isInBlockedScreens(POPUPS) && screens.includes(navigationServices.getCoveredScreen())
