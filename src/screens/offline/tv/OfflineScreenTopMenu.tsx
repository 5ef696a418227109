import {
  type ScreenFocusManager,
  useTopMenuFocusRequest as useOfflineScreenTopMenu,
} from '@/widgets/TopMenu/screenFocusManager'
import { TopMenu } from '@/widgets/TopMenu/TopMenu'
import type { TopMenuProps } from '@/widgets/TopMenu/TopMenuProps'
import { OfflineFocusableIds } from './OfflineFocusableIds'

export { useOfflineScreenTopMenu }

export const OfflineScreenTopMenu = ({
  screenFocusManager,
  ...menu
}: TopMenuProps & { screenFocusManager: ScreenFocusManager }) => (
  <TopMenu {...menu} {...useOfflineScreenTopMenu(screenFocusManager)} nextFocusDown={OfflineFocusableIds.errorButton} />
)
