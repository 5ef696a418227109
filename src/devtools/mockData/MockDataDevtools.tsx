/*
 * Shows a menu of mock options together with a description of the one in focus. Focusing a button
 * stores its type, which selects the text from MockDataTypeDescription; pressing a category button
 * opens that option's component through openDevtool. The last button clears the mock data and then
 * goes back.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { dip } from '@/platform/device'
import { MockDataTypeEnum } from '@/stores/mockData/mockData'
import { useMockData } from '@/stores/mockData/useMockData'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { openDevtool } from '../openDevtool'
import { CreditCard } from './CreditCard'
import { MockDataTypeDescription } from './descriptions'
import { MockDataCategoryButton, type MockDataOption } from './MockDataCategoryButton'
import { MockDataLayout } from './MockDataLayout'
import { TVODPurchaseResponse } from './TVODPurchaseResponse'

/**
 * The order here is the order of the buttons, and the first one takes the initial focus. A type
 * may appear only once, because it serves as the React key.
 */
export const mockDataOptions: MockDataOption[] = [
  {
    type: MockDataTypeEnum.purchaseResponseState,
    title: 'TVOD Purchase Response',
    Component: TVODPurchaseResponse,
  },
  { type: MockDataTypeEnum.creditCard, title: 'Credit Card', Component: CreditCard },
]

/** Mocks purchases, so that nothing is bought. */
const MockDataDevtools = () => {
  const { clearMockData } = useMockData()
  // Undefined until a button reports focus, so the layout starts without a description: that means
  // an empty panel on televisions and tablets, and no panel on a phone.
  const [focusedType, setFocusedType] = useState<MockDataTypeEnum>()
  return (
    <MockDataLayout description={focusedType && MockDataTypeDescription[focusedType]}>
      <DTButtonList>
        {mockDataOptions.map((option, index) => (
          <MockDataCategoryButton
            key={option.type}
            option={option}
            initialFocus={index === 0}
            onPress={() => openDevtool(option)}
            onFocus={() => setFocusedType(option.type)}
          />
        ))}
        <DTButton
          title="Remove all mock data"
          focusId="buttonClearMockdata"
          style={styles.button}
          onPress={() => {
            clearMockData()
            navigationServices.goBack()
          }}
          onFocus={() => setFocusedType(MockDataTypeEnum.removeAllMockData)}
        />
      </DTButtonList>
    </MockDataLayout>
  )
}

/**
 * Both platforms get the same component, as the layout itself adapts to a phone.
 */
export { MockDataDevtools as MockDataDevtoolsMobile, MockDataDevtools as MockDataDevtoolsTV }

const styles = StyleSheet.create({
  button: { width: dip(600) },
})
