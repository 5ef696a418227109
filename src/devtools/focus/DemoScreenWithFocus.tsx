/*
 * Tries out the focus on a screen that mixes buttons with a horizontal list. Button 1 enables and
 * disables button 2, which is the one that requests the focus. Explicit links join the ends: up
 * from button 1 leads to the list, and down from the list leads back to button 1. The list's focus
 * and position live in this component's state and are passed down to it.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { withFocus } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import FocusableList from '@/ui/focusableList/FocusableList'
import type { ListItemInfo } from '@/ui/focusableList/FocusableListProps'
import {
  demoCustomBackHandler,
  getFocusableId,
  sharedButtonStyles,
  sharedContainerStyles,
  sharedTextStyles,
} from './demoShared'

const PREFIX = 'ScreenWithFocus'
/**
 * All twenty entries are the same text; the index tells them apart, as in "item 0" to "item 19".
 */
const items = Array.from({ length: 20 }, () => 'item')

/**
 * Gets the button styles through extraData. The item style comes last, so its fixed 100 by 70
 * replaces the percentage width and height meant for the large buttons.
 */
const renderItem = ({ item, index, focused, extraData }: ListItemInfo<string, typeof sharedButtonStyles>) => (
  <View key={index} style={[extraData.style, focused && extraData.focusedStyle, styles.item]}>
    <Text style={sharedTextStyles.buttonLabel}>{`${item} ${index}`}</Text>
  </View>
)

const ScreenWithFocus = () => {
  const [isDefaultDisabled, setIsDefaultDisabled] = useState(false)
  // Follows the list's onFocus and onBlur.
  const [isListFocused, setIsListFocused] = useState(false)
  // Kept apart from isListFocused, so the position is not reset when the focus leaves the list.
  const [focusedItemIndex, setFocusedItemIndex] = useState(0)
  // The updater form reads the current value, so the callback needs no dependencies and stays the
  // same between renders.
  const toggleDefault = useCallback(() => setIsDefaultDisabled(isDisabled => !isDisabled), [])

  return (
    <View style={sharedContainerStyles.container}>
      <Text style={sharedTextStyles.title}>{PREFIX}</Text>
      <FocusableView
        {...sharedButtonStyles}
        focusableId={getFocusableId(PREFIX, 1)}
        nextFocusUp={getFocusableId(PREFIX, 4)}
        onPress={toggleDefault}
      >
        <Text style={sharedTextStyles.buttonLabel}>Disable button 2</Text>
      </FocusableView>
      <FocusableView
        {...sharedButtonStyles}
        focusableId={getFocusableId(PREFIX, 2)}
        requestFocus
        disabled={isDefaultDisabled}
      >
        <Text style={sharedTextStyles.buttonLabel}>I'm the default</Text>
      </FocusableView>
      <FocusableView {...sharedButtonStyles} focusableId={getFocusableId(PREFIX, 3)} />
      <FocusableList
        horizontal
        style={styles.list}
        data={items}
        renderItem={renderItem}
        extraData={sharedButtonStyles}
        isFocused={isListFocused}
        focusedItemIndex={focusedItemIndex}
        setFocusedItemIndex={setFocusedItemIndex}
        scrollOnLastVisibleItem={false}
        spaceBetweenItem={20}
        estimatedItemSize={100}
        itemsFitInScreen={8}
        focusableId={getFocusableId(PREFIX, 4)}
        nextFocusDown={getFocusableId(PREFIX, 1)}
        onFocus={() => setIsListFocused(true)}
        onBlur={() => setIsListFocused(false)}
      />
    </View>
  )
}

export const DemoScreenWithFocus = withFocus(ScreenWithFocus, Screens.DemoScreenWithFocus, {
  customBackHandler: demoCustomBackHandler,
})

/**
 * The item width equals the estimatedItemSize given to the list; change the two together.
 */
const styles = StyleSheet.create({
  list: { width: '100%' },
  item: { width: 100, height: 70 },
})
