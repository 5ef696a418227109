/*
 * Lists one button for each key of MockPurchaseResponsesTVOD and stores the pressed key as the
 * mock state. That state is compared with each key to colour the buttons through toSwitchStyle, so
 * the chosen one is green and the others are grey. Because the buttons come from the table's keys,
 * a response added there appears here by itself.
 */
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { MockPurchaseResponsesTVOD } from '@/stores/mockData/mockData'
import { useMockTvodPurchaseResponseState } from '@/stores/mockData/useMockData'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { DTLabelSmall } from '../frame/DTLabel'
import { toSwitchStyle } from '../frame/toSwitchStyle'
import { MockTVODPurchaseDescription } from './descriptions'
import { MockDataLayout } from './MockDataLayout'

/** Chooses how the next rental ends. */
export const TVODPurchaseResponse = () => {
  // An empty string means that no mock is chosen: Clear State sets it, the label then reads "no
  // mock state", and no button is shown as on.
  const { mockState, setMockState } = useMockTvodPurchaseResponseState()
  return (
    <MockDataLayout description={MockTVODPurchaseDescription}>
      <DTLabelSmall>{`Current state: ${mockState || 'no mock state'}`}</DTLabelSmall>
      <DTButtonList>
        {Object.keys(MockPurchaseResponsesTVOD).map(state => (
          <DTButton
            key={state}
            title={state}
            focusId={`buttonPurchaseStatus${state}`}
            style={styles.button}
            containerStyle={toSwitchStyle(state === mockState)}
            onPress={() => setMockState(state)}
          />
        ))}
        <DTButton
          title="Clear State"
          focusId="clearPurchaseState"
          style={styles.button}
          onPress={() => setMockState('')}
        />
      </DTButtonList>
    </MockDataLayout>
  )
}

const styles = StyleSheet.create({
  button: { width: dip(600) },
})
