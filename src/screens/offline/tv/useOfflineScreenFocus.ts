import {
  type FireMenuEvent,
  type ScreenFocusManager,
  useScreenFocusManager,
} from '../../../widgets/TopMenu/screenFocusManager'
import { useBackToMenu } from '../../../widgets/TopMenu/useBackToMenu'
import { OfflineFocusableIds } from './OfflineFocusableIds'

/** Back leads from the rails to the button, and from there to the menu. */
export const useBackButtonFocusHandling = (fireEvent: FireMenuEvent): void =>
  useBackToMenu(OfflineFocusableIds.errorButton, fireEvent)

export const useOfflineScreenFocus = (): ScreenFocusManager => {
  const { addEventListener, fireEvent } = useScreenFocusManager()
  useBackButtonFocusHandling(fireEvent)
  return { addEventListener }
}
