import type { EnrichedDevice, LanguageKeyEnum, MenuItem, Ppv, Season } from '@integration'
import type { ComponentType } from 'react'
import type { Theme } from '@/ui/theme/Theme'
import type { DialogPopupParams } from './DialogPopupParams'
import type { DigitalWizardParams } from './DigitalWizardParams'
import type { ScreenName } from './Screens'

/**
 * The parameters of each route that has some. Include `undefined` where a route also opens without them. Folders above
 * this one add their own routes where they define the parameters, with `declare module`.
 */
export interface ParamsByRoute {
  /** `screen` is the first route of the nested stack. */
  AuthenticationStack: { screen: ScreenName }
  AppMainStack: { screen: ScreenName }

  /** `link` is the reference id of a page. */
  BaseScreen: { link: string }
  RecordingsScreen: { link: string }
  AppGameRailScreen: { link: string }
  ProfileScreen: { link?: string; section?: string } | undefined
  EPGScreen: { selectedChannelId?: number | string; selectedProgramId?: number } | undefined
  SearchScreen: { link: string; theme: Theme } | undefined
  GridScreen: { menuItem: MenuItem; isMenuItem?: boolean }
  MoreScreen: { items: MenuItem[]; theme: Theme }

  DialogPopup: DialogPopupParams

  SeasonSelectModal: { currentSeason: string; options: Season[] }

  DigitalWizardModal: DigitalWizardParams
  MosaicScreen: { assetId: number | string }
  PlayerRecordButtonsOverlay: { theme: Theme }

  PurchaseScreen: { packageID?: number | string } | undefined
  PurchasePinScreen: { rentOptionIndex: number }
  MultipleRentOptionsModal: { rentOptions: readonly Ppv[]; onRent: (rentOptionIndex: number) => void }
  RedirectScreen: { link: string; title?: string; subtitle?: string; onBack?: () => void }
  ProviderEntitlementsModal: { providerName: string }

  DeleteDeviceModalScreen: { device: EnrichedDevice }
  SucceedScreen: { email: string }
  ProfileSelectLanguagePopup: { type: LanguageKeyEnum }
  ProfileSelectLanguagePopupMobile: { type: LanguageKeyEnum }
  ProfileSelectLanguageConfirmationPopupMobile: { code: string }

  DevtoolsScreen: { theme: Theme } | undefined
  DevtoolsItemScreen: { title: string; Component: ComponentType }
}

export type RouteParamList = {
  [Name in ScreenName]: Name extends keyof ParamsByRoute ? ParamsByRoute[Name] : undefined
}

export type RouteParams<Name extends ScreenName> = RouteParamList[Name]
