import type { EnrichedDevice } from '@integration'
import { FlatList, Pressable, StyleSheet } from 'react-native'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import type { Theme } from '@/ui/theme/Theme'
import { DeviceMetas } from './DeviceMetas'
import { type DeviceListProps, getDeviceTextsColor, getTrashStyle, openDeviceRemoval } from './deviceListShared'

export const useDeviceItem = (device: EnrichedDevice) => ({
  onPress: () => openDeviceRemoval(device),
  trashStyle: getTrashStyle(24),
  textsColor: getDeviceTextsColor(),
})

export const DeviceItemMobile = ({ device, theme }: { device: EnrichedDevice; theme: Theme }) => {
  const { onPress, trashStyle, textsColor } = useDeviceItem(device)
  return (
    <Pressable role="button" style={styles.row} onPress={onPress} testID="deviceRow">
      <DeviceMetas device={device} theme={theme} textsColor={textsColor} />
      <Icon name="trash" style={trashStyle} />
    </Pressable>
  )
}

export const DeviceListMobile = ({ devices, theme, header }: DeviceListProps) => (
  <FlatList
    data={devices}
    ListHeaderComponent={header}
    keyExtractor={({ udid }) => String(udid)}
    renderItem={({ item }) => <DeviceItemMobile device={item} theme={theme} />}
  />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    marginBottom: 8,
    backgroundColor: COLORS.light10,
  },
})
