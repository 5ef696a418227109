import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { BOTTOM_TAB_MENU_HEIGHT, IMAGE_URL_PREFIX_NO_STRETCH, SAFE_AREA_ADJUSTED } from '@/ui/layout'
import { getMobileBackgroundColor } from '@/ui/theme/shades'
import { BottomTabMenuItem } from './BottomTabMenuItem'
import { useBottomTabMenu } from './useBottomTabMenu'

/** The main menu of phones and tablets, below the screens of the main stack. */
export const BottomTabMenu = observer(() => {
  const { isShown, selectedLink, tabs, theme, openTab } = useBottomTabMenu()
  if (!isShown) return null

  return (
    <View testID="Bottom" style={[styles.bar, { backgroundColor: getMobileBackgroundColor(theme.backgroundColor) }]}>
      {tabs.map(tab => (
        <BottomTabMenuItem
          key={tab.id}
          title={tab.name}
          displayType={tab.displayType}
          icon={tab.icon}
          image={tab.image ? tab.image + IMAGE_URL_PREFIX_NO_STRETCH : ''}
          active={selectedLink !== undefined && tab.inAppLink === selectedLink}
          theme={theme}
          onPress={() => openTab(tab)}
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  bar: {
    height: BOTTOM_TAB_MENU_HEIGHT,
    paddingBottom: SAFE_AREA_ADJUSTED,
    flexDirection: 'row',
    justifyContent: 'center',
  },
})
