import type { EnrichedDevice } from '@integration'
import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { Theme } from '@/ui/theme/Theme'
import { DeviceMetas } from './DeviceMetas'
import { getTrashStyle } from './deviceListShared'

export const DEVICE_ROW_WIDTH_TV = dip(800)
/** With the gap below it. */
export const DEVICE_ROW_STEP_TV = dip(140)

interface DeviceItemProps {
  device: EnrichedDevice
  theme: Theme
  isFocused?: boolean
}

export const useDeviceItem = ({ theme, isFocused }: Omit<DeviceItemProps, 'device'>) => {
  const resting = isDrovi() ? theme.btnBackgroundColorUnfocused : COLORS.light20
  return {
    rowStyle: [styles.row, { backgroundColor: isFocused ? theme.btnBackgroundColor : resting }],
    trashStyle: getTrashStyle(dip(40)),
  }
}

export const DeviceItemTV = (props: DeviceItemProps) => {
  const { rowStyle, trashStyle } = useDeviceItem(props)
  return (
    <View style={rowStyle} testID={props.isFocused ? 'focusedDeviceRow' : 'deviceRow'}>
      <DeviceMetas {...props} />
      {props.isFocused && <Icon name="trash" style={trashStyle} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: DEVICE_ROW_WIDTH_TV,
    height: dip(130),
    marginBottom: dip(10),
    paddingHorizontal: dip(38),
    borderRadius: dip(4),
  },
})
