import { AppGameRailFocusableIds } from '../../../widgets/rails/launcher/AppGameRailFocusableIds'
import {
  type FireMenuEvent,
  type ScreenFocusManager,
  useScreenFocusManager,
} from '../../../widgets/TopMenu/screenFocusManager'
import { useBackToMenu } from '../../../widgets/TopMenu/useBackToMenu'

/** Back leads from the lower rails to the applications, and from there to the menu. */
export const useBackButtonFocusHandling = (fireEvent: FireMenuEvent): void =>
  useBackToMenu(AppGameRailFocusableIds.appsRail, fireEvent)

export const useAppGameRailScreenFocus = (): ScreenFocusManager => {
  const { addEventListener, fireEvent } = useScreenFocusManager()
  useBackButtonFocusHandling(fireEvent)
  return { addEventListener }
}
