import { useCallback, useState } from 'react'
import { usePersistedString } from '@/platform/usePersistedString'
import {
  CREDIT_CARD_FLAG,
  getMockPurchaseResponsesTVOD,
  MOCK_DATA_PREFIX,
  type MockDataTypeEnum,
  PURCHASE_RESPONSE_STATE_TVOD_FLAG,
} from './mockData'

export const CARD_DIGITS = 4

const useMock = (type: string) => usePersistedString(MOCK_DATA_PREFIX + type)

/** Whether any purchase mock is set. */
export const useMockData = () => {
  const [digits, setDigits] = useMock(CREDIT_CARD_FLAG)
  const [state, setState] = useMock(PURCHASE_RESPONSE_STATE_TVOD_FLAG)
  const clearMockData = useCallback(() => {
    setDigits('')
    setState('')
  }, [setDigits, setState])
  return { withMockData: Boolean(digits || state), clearMockData }
}

export const useMockDataFlag = (type: MockDataTypeEnum) => ({ isActive: Boolean(useMock(type)[0]) })

/** The last digits of the card number that a rental's PIN panel shows. */
export const useMockCreditCard = () => {
  const [mockLastDigits, setMockLastDigits] = useMock(CREDIT_CARD_FLAG)
  const [newDigits, setNewDigits] = useState('')
  const saveLastDigits = () => {
    if (newDigits.length === CARD_DIGITS) setMockLastDigits(newDigits)
  }
  return { mockLastDigits, newDigits, setNewDigits, saveLastDigits, resetMockLastDigits: () => setMockLastDigits('') }
}

/** The mocked result of the next rental, which then doesn't reach the service. */
export const useMockTvodPurchaseResponseState = () => {
  const [mockState, setMockState] = useMock(PURCHASE_RESPONSE_STATE_TVOD_FLAG)
  return { mockState, mockResponse: getMockPurchaseResponsesTVOD(mockState), setMockState }
}
