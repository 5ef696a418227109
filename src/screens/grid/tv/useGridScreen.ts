import { useRouteParams } from '@/navigation/useRouteParams'
import { useGridPage } from '@/widgets/grid/tv/page/useGridPage'
import { useGridStore } from '../hooks/useGridStore'

export const useGridScreen = () => {
  const { menuItem, isMenuItem = false } = useRouteParams<'GridScreen'>()
  const binding = useGridStore(menuItem)
  return { ...binding, ...useGridPage(binding), menuItem, isMenuItem, currentRouteLink: menuItem.inAppLink }
}
