import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { SETTINGS_MENU_ITEM_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

interface PanelRowProps {
  title: string | undefined
  theme: Theme
  onPress: () => void
  renderIcon?: (color: string | undefined) => ReactNode
  testID?: string
}

/** A row of the profile panel, tinted while the finger is down. */
export const PanelRow = ({ title, theme, onPress, renderIcon, testID }: PanelRowProps) => (
  <Pressable role="button" style={styles.row} onPress={onPress} testID={testID}>
    {({ pressed }) => {
      const color = pressed ? theme.selectedColor : theme.textColor
      return (
        <>
          {renderIcon?.(color)}
          <FastText style={font400(theme.fontSize * SETTINGS_MENU_ITEM_SCALE, color)}>{title}</FastText>
        </>
      )
    }}
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, gap: 16 },
})
