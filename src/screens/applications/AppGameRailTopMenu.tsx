import { AppGameRailFocusableIds } from '@/widgets/rails/launcher/AppGameRailFocusableIds'
import { type ScreenFocusManager, useTopMenuFocusRequest } from '@/widgets/TopMenu/screenFocusManager'
import { TopMenu } from '@/widgets/TopMenu/TopMenu'
import type { TopMenuProps } from '@/widgets/TopMenu/TopMenuProps'

export const useAppGameRailTopMenu = useTopMenuFocusRequest

interface AppGameRailTopMenuProps extends TopMenuProps {
  screenFocusManager?: ScreenFocusManager
}

export const AppGameRailTopMenu = ({ screenFocusManager, ...props }: AppGameRailTopMenuProps) => (
  <TopMenu {...props} {...useAppGameRailTopMenu(screenFocusManager)} nextFocusDown={AppGameRailFocusableIds.appsRail} />
)
