import type { EnrichedDevice } from '@integration'
import { StyleSheet } from 'react-native'
import { DEFAULT_DEVICE_LIST_CREDENTIALS } from '@/focus/knownFocusables'
import FocusableList from '@/ui/focusableList/FocusableList'
import type { ListItemInfo } from '@/ui/focusableList/FocusableListProps'
import type { Theme } from '@/ui/theme/Theme'
import { DEVICE_ROW_STEP_TV, DEVICE_ROW_WIDTH_TV, DeviceItemTV } from './DeviceItemTV'
import type { DeviceListProps } from './deviceListShared'
import { useDeviceList } from './useDeviceList'

const ROWS_IN_VIEW = 6

const renderDevice = ({ item, focused, extraData }: ListItemInfo<EnrichedDevice, { theme: Theme }>) => (
  <DeviceItemTV device={item} theme={extraData.theme} isFocused={focused} />
)

export const DeviceListTV = (props: DeviceListProps) => (
  <FocusableList
    {...useDeviceList(props)}
    data={props.devices}
    renderItem={renderDevice}
    focusableId={DEFAULT_DEVICE_LIST_CREDENTIALS}
    nextFocusUp={DEFAULT_DEVICE_LIST_CREDENTIALS}
    nextFocusRight={DEFAULT_DEVICE_LIST_CREDENTIALS}
    requestFocus
    disableDefaultBackHandler
    estimatedItemSize={DEVICE_ROW_STEP_TV}
    spaceBetweenItem={0}
    itemsFitInScreen={ROWS_IN_VIEW}
    scrollOnLastVisibleItem
    pagingEnabled
    style={styles.list}
    testID="deviceList"
  />
)

const styles = StyleSheet.create({
  list: { flex: 1, width: DEVICE_ROW_WIDTH_TV, overflow: 'hidden' },
})
