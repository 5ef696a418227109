import { SubscriptionsRepository } from './account/commerce/SubscriptionsRepository'
import { TransactionStore } from './account/commerce/TransactionStore'
import { DeviceStore } from './account/household/DeviceStore'
import { ParentalPinStore } from './account/pins/ParentalPinStore'
import { ParentalPinStoreDepreciated } from './account/pins/ParentalPinStoreDepreciated'
import { ProvidersRepository } from './account/providers/ProvidersRepository'
import { ServicesStore } from './account/services/ServicesStore'
import { LoginStore } from './account/session/LoginStore'
import { UserStore } from './account/user/UserStore'
import { AppStore } from './application/AppStore'
import { CookiesStore } from './application/cookies/CookiesStore'
import {
  ConcurrencyStoreFacade,
  GridPageStoreFacade,
  LocalizationStoreFacade,
  RecordRepositoryFacade,
  ToastStoreFacade,
} from './application/facades/contentFacades'
import { PlayoutStoreFacade } from './application/facades/PlayoutStoreFacade'
import {
  CookiesStoreFacade,
  DeviceStoreFacade,
  LoginStoreFacade,
  ParentalPinStoreFacade,
  ParentalPinStoreFacadeDepreciated,
  ServicesStoreFacade,
  TransactionStoreFacade,
} from './application/facades/sessionFacades'
import { KeyboardStore } from './application/keyboard/KeyboardStore'
import { LocalizationStore } from './application/localization/LocalizationStore'
import { FavoriteRepository } from './catalogue/favorites/FavoriteRepository'
import { Analytics } from './foundation/analytics/Analytics'
import { DmsStore } from './foundation/dms/DmsStore'
import { ErrorStore } from './foundation/errors/ErrorStore'
import { MissingLoads } from './foundation/loads/MissingLoads'
import { AppParametersStore } from './foundation/parameters/AppParametersStore'
import { ToastStore } from './foundation/toasts/ToastStore'
import { ExponeaStore } from './pages/banner/ExponeaStore'
import { ConcurrencyStore } from './pages/concurrency/ConcurrencyStore'
import { DetailsStore } from './pages/details/DetailsStore'
import { GridPageStoreV2 } from './pages/grid/GridPageStoreV2'
import { LastWatchedLinearStore } from './viewing/channels/LastWatchedLinearStore'
import { LinearRepository } from './viewing/channels/LinearRepository'
import { EpgStore } from './viewing/guide/EpgStore'
import { PlayoutStoreV2 } from './viewing/playout/PlayoutStoreV2'
import { TimeWatcher } from './viewing/playout/TimeWatcher'
import { RecordRepository } from './viewing/recordings/RecordRepository'

/** Every store of the layer by its token, wing by wing. The type of `stores` derives from it. */
export const STORE_TABLE = {
  // foundation
  analytics: Analytics,
  appParamsStore: AppParametersStore,
  dmsStore: DmsStore,
  errorStore: ErrorStore,
  missingLoads: MissingLoads,
  toastStore: ToastStore,

  // catalogue
  favoriteRepository: FavoriteRepository,

  // account
  deviceStore: DeviceStore,
  loginStore: LoginStore,
  parentalPinStore: ParentalPinStore,
  parentalPinStoreDepreciated: ParentalPinStoreDepreciated,
  providersRepository: ProvidersRepository,
  servicesStore: ServicesStore,
  subscriptionsRepository: SubscriptionsRepository,
  transactionStore: TransactionStore,
  userStore: UserStore,

  // viewing
  playoutStore: PlayoutStoreV2,
  timeWatcher: TimeWatcher,
  epgStore: EpgStore,
  lastWatchedLinearStore: LastWatchedLinearStore,
  linearRepository: LinearRepository,
  recordRepository: RecordRepository,

  // pages
  concurrencyStore: ConcurrencyStore,
  detailsStore: DetailsStore,
  exponeaStore: ExponeaStore,
  gridPageStoreV2: GridPageStoreV2,

  // application
  appStore: AppStore,
  cookiesStore: CookiesStore,
  keyboardStore: KeyboardStore,
  localizationStore: LocalizationStore,
  concurrencyStoreFacade: ConcurrencyStoreFacade,
  cookiesStoreFacade: CookiesStoreFacade,
  deviceStoreFacade: DeviceStoreFacade,
  gridPageStoreFacade: GridPageStoreFacade,
  localizationStoreFacade: LocalizationStoreFacade,
  loginStoreFacade: LoginStoreFacade,
  parentalPinStoreFacade: ParentalPinStoreFacade,
  parentalPinStoreFacadeDepreciated: ParentalPinStoreFacadeDepreciated,
  playoutStoreFacade: PlayoutStoreFacade,
  recordRepositoryFacade: RecordRepositoryFacade,
  servicesStoreFacade: ServicesStoreFacade,
  toastStoreFacade: ToastStoreFacade,
  transactionStoreFacade: TransactionStoreFacade,
}
