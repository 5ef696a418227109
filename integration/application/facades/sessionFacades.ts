import { TransactionStore } from '../../account/commerce/TransactionStore'
import { DeviceStore } from '../../account/household/DeviceStore'
import { ParentalPinStore } from '../../account/pins/ParentalPinStore'
import { ParentalPinStoreDepreciated } from '../../account/pins/ParentalPinStoreDepreciated'
import { ServicesStore } from '../../account/services/ServicesStore'
import { LoginStore } from '../../account/session/LoginStore'
import { CookiesStore } from '../cookies/CookiesStore'
import { facadeOf, toPromise } from './facadeOf'

export class LoginStoreFacade extends facadeOf(LoginStore, {
  fields: [
    'zs',
    'isSilentLogin',
    'isSilentLoginOpen',
    'userCode',
    'isAnonymous',
    'isPostLoginProcessing',
    'jwtToken',
    'verificationUri',
    'userMigrationUri',
  ],
  operations: ['prepareOAuthLogin', 'loginPinStop', 'takeSessionEnd'],
  asyncOperations: ['userLogin', 'logoutUser', 'ssoResetPassword'],
}) {}

export class DeviceStoreFacade extends facadeOf(DeviceStore, {
  fields: ['householdList', 'totalStreamingDevices', 'householdDevice', 'deviceLimitExceeded', 'householdTotalCount'],
  operations: ['resetStore'],
  asyncOperations: ['removeHouseholdDevice', 'getDeviceList', 'addDevice'],
}) {}

export class ServicesStoreFacade extends facadeOf(ServicesStore, {
  fields: ['service', 'servicesList', 'serviceListRequiredToPresent'],
  operations: ['resetStore'],
}) {
  /** Only the id: the store's second argument marks its own retry. */
  readonly selectService = (serviceId: string) => toPromise(() => this.originalStore.selectService(serviceId))
}

const PIN_FIELDS = [
  'isParentalPinLocked',
  'parentalPinTimeout',
  'isPurchasePinLocked',
  'purchasePinTimeout',
  'purchasePinEntered',
  'ageThreshold',
  'pinForPurchase',
  'noThresholdAge',
] as const

const PIN_OPERATIONS = [
  'updateParentalPin',
  'updatePurchasePin',
  'validatePurchasePin',
  'checkMenuParentalPin',
  'initModal',
] as const

export class ParentalPinStoreFacade extends facadeOf(ParentalPinStore, {
  fields: PIN_FIELDS,
  queries: ['isBlockByParentRating', 'isBlockByAdult'],
  operations: ['init', 'clearPinCodes'],
  asyncOperations: [...PIN_OPERATIONS, 'validatePin'],
}) {}

export class ParentalPinStoreFacadeDepreciated extends facadeOf(ParentalPinStoreDepreciated, {
  fields: [...PIN_FIELDS, 'parentalPinEntered', 'lastWatchedLinear'],
  queries: ['isBlockByParentRating'],
  operations: ['init', 'clearLastWatchedLinear', 'clearParentalPin'],
  asyncOperations: [...PIN_OPERATIONS, 'validateParentalPin'],
}) {}

export class TransactionStoreFacade extends facadeOf(TransactionStore, {
  fields: [
    'subpageProperty',
    'subscriptions',
    'offers',
    'heroes',
    'subscriptionsReady',
    'isPurchaseAllowed',
    'isSubscriptionPurchaseAllowed',
    'isPpvPurchaseAllowed',
    'lastDigits',
  ],
  queries: ['getSubscriptionByPackageId'],
  asyncOperations: ['initSubscriptions', 'loadMainSubscriptions'],
}) {}

export class CookiesStoreFacade extends facadeOf(CookiesStore, {
  fields: ['cookieAccepted', 'cookiePolicyUrl'],
  operations: ['checkCookieConfirmation'],
}) {
  /** Never records the viewer's IP address. */
  readonly acceptCookiePromt = (userAgent: string) => this.originalStore.acceptCookiePromt(userAgent)
}
