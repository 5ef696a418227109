import { ScrollView, StyleSheet, View } from 'react-native'
import { dip } from '../../../platform/device'
import { DeviceInfoView } from '../deviceInfo/DeviceInfoView'
import { ProfileLeftMenuItem } from './ProfileLeftMenuItem'
import { type LeftMenuProps, useLeftMenu } from './useLeftMenu'

export const ProfileScreenLeftMenu = (props: LeftMenuProps) => {
  const { theme, listRows, fixedRows } = useLeftMenu(props)
  return (
    <View style={styles.menu}>
      <ScrollView style={styles.list} contentContainerStyle={styles.entries} showsVerticalScrollIndicator={false}>
        {listRows.map(row => (
          <ProfileLeftMenuItem key={row.id} {...row.props} theme={theme} />
        ))}
      </ScrollView>
      <View style={styles.gap} />
      {fixedRows.map(row => (
        <ProfileLeftMenuItem key={row.id} {...row.props} theme={theme} withoutImage />
      ))}
      <View style={styles.info}>
        <DeviceInfoView theme={theme} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { width: dip(430), paddingBottom: dip(54) },
  list: { flexGrow: 0 },
  entries: { gap: dip(10) },
  // Gives way before the list has to scroll.
  gap: { height: dip(91), minHeight: dip(16), flexShrink: 1000 },
  info: { paddingLeft: dip(24) },
})
