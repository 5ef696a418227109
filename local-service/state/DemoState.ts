import type { Partner } from '../partner/Partner'
import type { WireAsset } from '../wire'
import type { SignIns } from './SignIns'

/** Everything that changes while the service runs. Times are seconds since the epoch. */
export interface DemoState {
  sessions: Map<string, Session>
  /** By user id; guests of anonymous sessions are not among them. */
  users: Map<string, User>
  households: Map<number, Household>
  signIns: SignIns
  /** The demo operator's account, which all viewers see. */
  partner: Partner
  /** A new unique id. */
  nextId(): number
}

export interface Session {
  zs: string
  user: User
  udid: string
  expiry: number
  /** Set once the session may have the key of the encrypted film. */
  licenceToken?: string
}

export interface User {
  id: string
  username: string
  password: string
  firstName: string
  lastName: string
  email: string
  externalId: string
  isGuest: boolean
  household?: Household
  /** Set for an administrator. */
  administers?: Partner
  /** How this account differs from others, to show what can happen. */
  quirks: AccountQuirks
  dynamicData: Map<string, string>
  /** The last position in each asset, by `bookmarkKey`. */
  bookmarks: Map<string, Bookmark>
  /** By asset id, in the order they were added. */
  favorites: Map<number, Favorite>
  personalLists: PersonalListEntry[]
  /** Chosen search results by slot number, newest first. */
  selections: Map<number, Selection[]>
}

export interface AccountQuirks {
  isSuspended?: boolean
  /** Seconds that a session lasts. */
  sessionLifetime?: number
  /** Its sessions can't be renewed. */
  isRenewalRefused?: boolean
  /** The operator bills this account, so a purchase needs the operator's token. */
  needsOperatorToken?: boolean
}

export type AssetKind = 'media' | 'epg' | 'recording'

export interface Bookmark {
  id: number
  kind: AssetKind
  /** Seconds from the start of the content, as is the duration. */
  position: number
  duration: number
  finishedWatching: boolean
  watchedDate: number
}

export const bookmarkKey = (kind: AssetKind, id: number) => `${kind}:${id}`

export interface Favorite {
  assetId: number
  createDate: number
  extraData: string
}

export interface PersonalListEntry {
  id: number
  name: string
  wsql: string
  partnerListType: number
  createDate: number
}

export interface Selection {
  assetId: number
  kind: AssetKind
}

export interface PaymentAnswer {
  state: 'OK' | 'ERROR' | 'Pending' | 'Redirect'
  /** The address of the payment page, with "Redirect". */
  id?: string
  /** With "ERROR". */
  code?: string
}

export interface Household {
  id: number
  name: string
  externalId: string
  users: User[]
  devicesLimit: number
  /** How many devices may play at once. */
  concurrentLimit: number
  isFrequencyEnabled: boolean
  /** When the next device may be removed; 0 for immediately. */
  frequencyNextDeviceAction: number
  /** Seconds between two removals when they are limited. */
  removalPause: number
  /** Adding a device fails as an unsupported device type. */
  refusesDevices?: boolean
  /** By udid. */
  devices: Map<string, Device>
  /** By udid; expired ones included. */
  playbacks: Map<string, Playback>
  pins: Record<PinKind, string>
  /** A wrong PIN is answered with `false` instead of an error. */
  isTerseAboutPins?: boolean
  /** Seconds of recordings that fit. */
  recordingQuota: number
  recordings: Map<number, Recording>
  seriesRecordings: Map<number, SeriesRecording>
  entitlements: Entitlement[]
  /** Newest first. */
  transactions: Transaction[]
  /** Ids of the plans and rented assets whose payment is pending. */
  pendingPurchases: Set<string>
  /** What the payment router has answered, by the order's id. */
  answeredOrders: Map<string, PaymentAnswer>
  paymentMethods: PaymentMethod[]
}

export type PinKind = 'parental' | 'purchase'

export interface Device {
  udid: string
  name: string
  brandId: number
  deviceFamilyId: number
  externalId: string
  activatedOn: number
  lastActivityTime: number
}

/** What a device plays. */
export interface Playback {
  udid: string
  userId?: string
  asset?: { kind: AssetKind; id: number }
  /** When it stops counting, unless the player reports again. */
  expiry: number
}

export interface Recording {
  id: number
  /** The whole asset, because recordings outlive the guide. */
  programme: WireAsset
  type: 'SINGLE' | 'SERIES'
  /** A final status. Without one, the time decides whether it is scheduled, running or recorded. */
  end?: 'CANCELED' | 'DELETED' | 'FAILED'
  createDate: number
  updateDate: number
}

export interface SeriesRecording {
  id: number
  epgId: number
  channelId: number
  seriesId: string
  createDate: number
  updateDate: number
}

export interface Entitlement {
  id: number
  productType: 'subscription' | 'ppv'
  /** The subscription's or the rental product's id. */
  productId: string
  mediaFileId?: number
  mediaId?: number
  purchaseDate: number
  endDate: number
  isRenewable: boolean
}

export interface Transaction {
  itemType: 'subscription' | 'ppv'
  /** The subscription's id, or the rented asset's. */
  purchasedItemCode: string
  purchasedItemName: string
  amount: number
  purchaseDate: number
  endDate: number
}

export interface PaymentMethod {
  id: number
  /** The last digits of the card. */
  details: string
  isDefault: boolean
  /** The outcome of paying with this card; success if not given. */
  answer?: 'declined' | 'redirect' | 'pending'
}
