import { useCallback } from 'react'
import { type FireMenuEvent, FocusEventsEnum, useScreenFocusManager } from '@/widgets/TopMenu/screenFocusManager'
import { useBackToMenu } from '@/widgets/TopMenu/useBackToMenu'

/** Back leads from the lower rails to the first one, and from there to the menu. */
export const useBackButtonFocusHandling = (fireEvent: FireMenuEvent): void => useBackToMenu(fireEvent)

export const useAppGameRailScreenFocus = () => {
  const { addEventListener, fireEvent } = useScreenFocusManager()
  useBackButtonFocusHandling(fireEvent)
  const focusMenu = useCallback(() => fireEvent(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS), [fireEvent])
  return { addEventListener, focusMenu }
}
