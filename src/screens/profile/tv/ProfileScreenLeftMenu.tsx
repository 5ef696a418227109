import { ScrollView, StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { withLegibleFocusColor } from '@/ui/theme/shades'
import { DeviceInfoView } from '../deviceInfo/DeviceInfoView'
import { ProfileLeftMenuItem } from './ProfileLeftMenuItem'
import { LAUNCHER_SETTINGS_ID, type LeftMenuProps, LOGOUT_ID, RESTART_ID, useLeftMenu } from './useLeftMenu'

/** A box has more entries than a television. Up to eleven fit without scrolling, which would cut one in half. */
const getRowStyle = (count: number) => ({ height: dip(Math.min(70, Math.max(60, 640 / count))) })

export const ProfileScreenLeftMenu = (props: LeftMenuProps) => {
  const menu = useLeftMenu(props)
  const { nextFocusRight } = menu
  const theme = withLegibleFocusColor(menu.theme)
  const fixedActions: Record<number, () => void> = {
    [LAUNCHER_SETTINGS_ID]: menu.openLauncherSettings,
    [RESTART_ID]: menu.restart,
    [LOGOUT_ID]: menu.openLogoutModal,
  }
  const rowStyle = getRowStyle(menu.dynamicItems.length + menu.fixedItems.length)
  const renderFixed = ({ id, props }: (typeof menu.fixedItems)[number]) => (
    <ProfileLeftMenuItem
      key={id}
      {...props}
      theme={theme}
      style={rowStyle}
      withoutImage={!props.icon}
      nextFocusRight={nextFocusRight}
      onPress={fixedActions[id]}
    />
  )
  const isInList = ({ id }: { id: number }) => id === LAUNCHER_SETTINGS_ID

  return (
    <View style={styles.menu}>
      <ScrollView style={styles.list} contentContainerStyle={styles.entries} showsVerticalScrollIndicator={false}>
        {menu.dynamicItems.map(({ id, props }, index) => (
          <ProfileLeftMenuItem
            key={id}
            {...props}
            theme={theme}
            style={rowStyle}
            nextFocusRight={nextFocusRight}
            onPress={() => menu.dynamicItemOnPress(index)}
            onFocus={() => menu.dynamicItemOnFocus(index)}
            onBlur={() => menu.dynamicItemOnBlur(index)}
          />
        ))}
        {menu.fixedItems.filter(isInList).map(renderFixed)}
      </ScrollView>
      <View style={styles.gap} />
      {menu.fixedItems.filter(item => !isInList(item)).map(renderFixed)}
      <View style={styles.info}>
        <DeviceInfoView theme={theme} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { width: dip(430), paddingBottom: dip(54) },
  list: { flexGrow: 0 },
  // Leaves room for a device ID of three lines.
  entries: { gap: dip(4) },
  // Gives way before the list has to scroll.
  gap: { height: dip(91), minHeight: dip(16), flexShrink: 1000 },
  // Reaches into the gap beside the menu, so that a wide device ID fits into one line.
  info: { paddingLeft: dip(24), marginRight: -dip(28) },
})
