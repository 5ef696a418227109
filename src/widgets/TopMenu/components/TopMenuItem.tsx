import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { TOP_MENU_HEIGHT, TOP_MENU_INSET } from '../constants'
import { DisplayTypeEnum } from '../DisplayTypeEnum'
import { Item, type ItemProps } from './Item'
import { getItemColor, getItemOpacity, type ItemState } from './ItemState'

interface ItemLook extends ItemState {
  displayType: string | undefined
  focusColor: string | undefined
}

export const useTopMenuItem = ({ displayType, focusColor, ...state }: ItemLook) => {
  const isText = displayType === DisplayTypeEnum.text || displayType === DisplayTypeEnum.textOnly
  const inset = dip(isText ? 26 : 10)
  const backgroundColor = state.focused ? focusColor : COLORS.transparent
  return {
    iconStyle: [styles.icon, { opacity: getItemOpacity(state), tintColor: getItemColor(state.active, focusColor) }],
    underlineStyle: [styles.underline, { left: inset, right: inset, backgroundColor }],
    boxStyle: [styles.box, { paddingHorizontal: dip(isText ? 30 : 20) }],
  }
}

export interface TopMenuItemProps extends Omit<ItemProps, 'iconStyle'> {
  testID?: string | undefined
  /** The position that `onLayout` reports with the width. */
  index?: number
  onLayout?: (index: number, width: number) => void
}

export const TopMenuItem = memo(({ testID, index = 0, onLayout, ...item }: TopMenuItemProps) => {
  const { displayType, active, focused, theme } = item
  const look = useTopMenuItem({ displayType, active, focused, focusColor: theme.focusColor })
  if (!displayType) return null

  return (
    <View
      style={look.boxStyle}
      testID={testID}
      aria-selected={focused}
      onLayout={onLayout && (event => onLayout(index, event.nativeEvent.layout.width))}
    >
      <Item {...item} iconStyle={look.iconStyle} />
      <View style={look.underlineStyle} />
    </View>
  )
})

const styles = StyleSheet.create({
  box: { height: TOP_MENU_HEIGHT, paddingTop: TOP_MENU_INSET, justifyContent: 'center' },
  icon: { width: dip(36), height: dip(36) },
  underline: { position: 'absolute', bottom: 0, height: dip(6), borderRadius: dip(3) },
})
