import {
  type FireMenuEvent,
  type ScreenFocusManager,
  useScreenFocusManager,
} from '@/widgets/TopMenu/screenFocusManager'
import { useBackToMenu } from '@/widgets/TopMenu/useBackToMenu'

/** Back leads from the rails to the button, and from there to the menu. */
export const useBackButtonFocusHandling = (fireEvent: FireMenuEvent): void => useBackToMenu(fireEvent)

export const useOfflineScreenFocus = (): ScreenFocusManager => {
  const { addEventListener, fireEvent } = useScreenFocusManager()
  useBackButtonFocusHandling(fireEvent)
  return { addEventListener }
}
