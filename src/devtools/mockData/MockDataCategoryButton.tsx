/*
 * Draws the menu button for one mock option and reads the flag of that option's type, so each
 * button is marked active by its own mock. What a press or a focus does is left to the parent
 * through callbacks.
 */
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import type { MockDataTypeEnum } from '@/stores/mockData/mockData'
import { useMockDataFlag } from '@/stores/mockData/useMockData'
import { DTButton } from '../frame/DTButton'
import type { Devtool } from '../openDevtool'

/**
 * Adds to a tool the key by which the menu finds its active flag and its description.
 */
export interface MockDataOption extends Devtool {
  type: MockDataTypeEnum
}

interface MockDataCategoryButtonProps {
  option: MockDataOption
  initialFocus?: boolean
  onPress: () => void
  /** Called on television only. */
  onFocus: () => void
}

/** Opens one kind of mock, and shows whether that is set. */
export const MockDataCategoryButton = ({
  option: { type, title },
  initialFocus = false,
  onPress,
  onFocus,
}: MockDataCategoryButtonProps) => (
  <DTButton
    title={title}
    focusId={`buttonMockCategory${title}`}
    requestFocus={initialFocus}
    isActive={useMockDataFlag(type).isActive}
    style={styles.button}
    onPress={onPress}
    onFocus={onFocus}
  />
)

const styles = StyleSheet.create({
  button: { width: dip(600) },
})
