import { useIsFocused } from '@react-navigation/native'
import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { useStableCallback } from '@/hooks/useStableCallback'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { Screens } from '@/navigation/Screens'
import { useBackButton } from '@/platform/back/useBackButton'
import { FocusedItems } from '../constants'

interface SearchBackOptions {
  focusedItem: FocusedItems
  handleFocusOnKeyboard: () => void
  focusedGridItemIndex: number
}

/** Back leads from the first card to the keyboard, and from there to the home page. */
export const useSearchScreenBackHandler = (options: SearchBackOptions): void => {
  const isFocused = useIsFocused()
  const onBack = useStableCallback(() => {
    if (options.focusedItem === FocusedItems.keyboard) {
      removeFocusableScreenHistory(Screens.SearchScreen)
      navigateToBaseScreen()
      return true
    }
    if (options.focusedGridItemIndex !== 0) return false
    options.handleFocusOnKeyboard()
    return true
  })
  useBackButton(onBack, [isFocused], { skip: !isFocused })
}
