import type { Theme } from '@/ui/theme/Theme'
import { NOTIFICATION } from '../constants'
import type { RightMenuItemData } from '../generateRightMenuItems'
import { NotificationsItem } from './NotificationsItem'
import { TopMenuItem } from './TopMenuItem'

interface RightMenuItemProps extends RightMenuItemData {
  focused: boolean
  theme: Theme
}

export const RightMenuItem = ({ screen, icon, displayType, active, focused, theme }: RightMenuItemProps) => {
  const MenuItem = screen === NOTIFICATION ? NotificationsItem : TopMenuItem
  return <MenuItem {...{ icon, displayType, active, focused, theme }} testID={`menu-${screen}`} />
}
