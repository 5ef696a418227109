import type { User } from './DemoState'

/** Sign-ins in progress, and the tokens with which devices sign in again. */
export interface SignIns {
  /** Open a new session without a password. By id. */
  appTokens: Map<string, AppToken>
  /** Codes shown on a television and entered elsewhere. By device code. */
  deviceCodes: Map<string, DeviceCode>
  /** Given to the application by the sign-in page. */
  pageCodes: Map<string, PageCode>
  /** Accounts at the operator's own sign-in. */
  operatorAccounts: OperatorAccount[]
  /** Users by the MAC address of their box. */
  boxes: Map<string, User>
  /** Payments to be confirmed on the payment page. By id. */
  payments: Map<string, Payment>
}

export interface AppToken {
  id: string
  token: string
  user: User
  udid: string
}

export interface DeviceCode {
  deviceCode: string
  /** Without its hyphen. */
  userCode: string
  expiry: number
  /** Who has entered the code. */
  user?: User
}

export interface PageCode {
  user: User
  clientId: string
  redirectUri: string
  challenge: string
  expiry: number
}

export interface OperatorAccount {
  username: string
  password: string
  email: string
  services: { id: string; name: string; user: User }[]
  /** Its tokens last a minute, and the token of each first sign-in is refused when a service is chosen. */
  hasShortLivedTokens?: boolean
  signInCount: number
}

export interface Payment {
  title: string
  amount: number
  /** The id of the plan or the rented asset. */
  itemId: string
  isPaid?: boolean
  /** Grants the entitlement. */
  complete(): void
}

export const createSignIns = (): SignIns => ({
  appTokens: new Map(),
  deviceCodes: new Map(),
  pageCodes: new Map(),
  operatorAccounts: [],
  boxes: new Map(),
  payments: new Map(),
})
