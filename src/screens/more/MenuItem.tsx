import { Pressable, StyleSheet } from 'react-native'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { MORE_SCREEN_ITEM_NAME_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

interface MenuItemProps {
  item: { name: string }
  theme: Theme
  onPress: () => void
}

export const MenuItem = ({ item, theme, onPress }: MenuItemProps) => (
  <Pressable role="button" style={styles.row} onPress={onPress}>
    <FastText style={font400(theme.fontSize * MORE_SCREEN_ITEM_NAME_SCALE, theme.textColor)}>{item.name}</FastText>
  </Pressable>
)

const styles = StyleSheet.create({
  row: { minWidth: '50%', alignSelf: 'flex-start', minHeight: 48, paddingVertical: 12, justifyContent: 'center' },
})
