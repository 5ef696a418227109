import type { RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useRouteParams } from '@/navigation/useRouteParams'
import { useMobileScreenDimensions } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { Grid } from '@/widgets/grid/mobile/Grid'
import { useGrid } from '@/widgets/grid/mobile/useGrid'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { EmptyGridMessage } from '../EmptyGridMessage'
import { useGridStore } from '../hooks/useGridStore'
import { SkeletonGeneric } from '../SkeletonGeneric'

export const useGridScreen = () => {
  const { onLayout: _, ...grid } = useGridStore(useRouteParams<'GridScreen'>().menuItem)
  const { theme } = grid
  return { ...grid, containerStyle: { flex: 1, backgroundColor: theme.backgroundColor } }
}

interface GridSectionProps {
  store: RailStoreV2
  theme: Theme
  logo: string | undefined
}

export const GridSection = observer((props: GridSectionProps) => (
  <Grid {...useGrid({ railStore: props.store })} {...props} />
))

export const GridScreenMobile = observer(() => {
  const { store, logo, theme, isEmpty, hasFailed, containerStyle } = useGridScreen()
  const { width } = useMobileScreenDimensions()
  return (
    <View style={containerStyle} testID="gridScreen">
      <MobileHeader theme={theme} title={store?.name} withBackBtn withProfileBtn />
      {isEmpty ? (
        <EmptyGridMessage theme={theme} hasFailed={hasFailed} />
      ) : store?.canShow ? (
        <GridSection store={store} theme={theme} logo={logo} />
      ) : (
        <SkeletonGeneric screenWidth={width} />
      )}
    </View>
  )
})
