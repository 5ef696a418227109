import type { User } from './DemoState'

/** Sign-ins on their way, and what devices keep to sign in again. */
export interface SignIns {
  /** Open a new session without a password. By id. */
  appTokens: Map<string, AppToken>
  /** Shown on a television and entered elsewhere. By the code that the device keeps to itself. */
  deviceCodes: Map<string, DeviceCode>
  /** Given to the application by the sign-in page. */
  pageCodes: Map<string, PageCode>
  /** Accounts at the operator's own sign-in. */
  operatorAccounts: OperatorAccount[]
  /** Users by the MAC address of their box. */
  boxes: Map<string, User>
  /** Those that the viewer confirms at the payment page. By id. */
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
  /** Its tokens last a minute, and that of every first sign-in is refused when the viewer chooses a service. */
  isHasty?: boolean
  signInCount: number
}

export interface Payment {
  title: string
  amount: number
  /** Of the plan or the rented asset. */
  itemId: string
  isPaid?: boolean
  /** Hands over what was paid for. */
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
