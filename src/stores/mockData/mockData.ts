import { PurchaseStates } from '@integration'

export const MOCK_DATA_PREFIX = 'mockData/'

export enum MockDataTypeEnum {
  creditCard = 'creditCardLastDigits',
  purchaseResponseState = 'purchaseResponseStateTVOD',
  removeAllMockData = 'removeAllMockData',
}

export const CREDIT_CARD_FLAG = MockDataTypeEnum.creditCard
export const PURCHASE_RESPONSE_STATE_TVOD_FLAG = MockDataTypeEnum.purchaseResponseState

/** Stands for an operator's payment page in the answers below. Nothing is paid there. */
const PAYMENT_PORTAL = 'https://payment.example'

/** Answers that take the place of the service's when a title is rented. */
export const MockPurchaseResponsesTVOD = {
  [PurchaseStates.ok]: {
    createdAt: 1652444230,
    failReasonCode: 0,
    id: '3525236',
    paymentGatewayReferenceId: '8880cd41-031c-4f45-b5ff-3f360e756089',
    paymentGatewayResponseId: '',
    state: PurchaseStates.ok,
  },
  [PurchaseStates.pending]: {
    createdAt: 1652443854,
    failReasonCode: 0,
    id: '20982',
    paymentGatewayReferenceId: '',
    paymentGatewayResponseId: '200',
    state: PurchaseStates.pending,
  },
  [PurchaseStates.redirect]: {
    createdAt: 1652444520,
    failReasonCode: 0,
    paymentGatewayReferenceId: '',
    paymentGatewayResponseId: '',
    redirectUrl: `${PAYMENT_PORTAL}/?ID=1333843&Product=Demo_subs_test&coupon=`,
    state: PurchaseStates.redirect,
  },
  [PurchaseStates.error]: {
    code: '999002',
    message: 'invalid access token, prompt login screen',
    state: PurchaseStates.error,
  },
} as const

export type MockPurchaseState = keyof typeof MockPurchaseResponsesTVOD

export interface MockPurchaseResponse {
  state: MockPurchaseState
  code?: string
  redirectUrl?: string
}

export const getMockPurchaseResponsesTVOD = (state: string): MockPurchaseResponse | undefined =>
  Object.hasOwn(MockPurchaseResponsesTVOD, state) ? MockPurchaseResponsesTVOD[state as MockPurchaseState] : undefined
