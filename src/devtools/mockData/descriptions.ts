/*
 * Holds the texts for the description panel of the mock screens. One set is keyed by type for the
 * menu, where the focused button selects its entry; the other two belong to the screens that the
 * menu opens.
 */
import { MockDataTypeEnum } from '@/stores/mockData/mockData'

/**
 * All three texts are required, but an empty string leaves that part out of the panel.
 */
export interface OptionDescription {
  title: string
  mainText: string
  note: string
}

/**
 * The Record type makes the compiler demand a text for each member of MockDataTypeEnum, including
 * removeAllMockData, which is no option in the menu's list but has a button there.
 */
export const MockDataTypeDescription: Record<MockDataTypeEnum, OptionDescription> = {
  [MockDataTypeEnum.creditCard]: {
    title: 'Credit Card',
    mainText:
      'This option allow modify data that are connected with credit card (if it bind or not).\n\nOptions:\n- add 4 last digits',
    note: 'Applys on TVOD Purchase PIN screen',
  },
  [MockDataTypeEnum.purchaseResponseState]: {
    title: 'TVOD Purchase response state',
    mainText:
      'Replacing response data and response status from server by mock data.\n\nOptions:\n- emulate one of 4 available response statuses:\n  (ok / pending / error / redirect)',
    note: '',
  },
  [MockDataTypeEnum.removeAllMockData]: {
    title: 'Remove All MockData',
    mainText:
      'Removes all mock data, that was configured befor.\n\n* IMPORTANT !\n\nIf you see red indicator on mock button, then it means "There are configured mock data"',
    note: '',
  },
}

export const MockCreditCardDescription: OptionDescription = {
  title: 'Credit card data',
  mainText: 'Will effect following screens:\n-TVOD purchase PIN screen (UI only)',
  note: '',
}

export const MockTVODPurchaseDescription: OptionDescription = {
  title: 'Response statuses',
  mainText: 'Will effect following screens:\n-TVOD purchase PIN screen\n-TVOD purchase status screen',
  note: '',
}
