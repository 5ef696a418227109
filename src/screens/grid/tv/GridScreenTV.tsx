import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { FastText } from '@/ui/FastText'
import { GridLogo } from '@/widgets/grid/GridLogo'
import { GridTopMenu } from '@/widgets/grid/tv/page/GridTopMenu'
import { EmptyGridMessage } from '../EmptyGridMessage'
import { GridSection } from './GridSection'
import { GridSkeletonTV } from './GridSkeletonTV'
import { useGridScreen } from './useGridScreen'

const GridScreen = observer(() => {
  const screen = useGridScreen()
  const { store, logo, theme, dimensions, topMenuFocusHandlers, screenStyles, isMenuItem, onScroll } = screen
  return (
    <View style={screenStyles.containerStyle} onLayout={screen.onLayout} testID="gridScreen">
      <GridTopMenu
        currentRouteLink={screen.currentRouteLink}
        focusHandlers={topMenuFocusHandlers}
        isHidden={screen.isMenuHidden}
        fallbackBackPress={topMenuFocusHandlers.fallbackBackPress}
      />
      <View style={screenStyles.headerStyle}>
        {logo ? <GridLogo uri={logo} /> : null}
        <FastText numberOfLines={1} style={screenStyles.titleStyle} testID="gridTitle">
          {/* The blank keeps the line's height until the name is known. */}
          {store?.name || '\u00a0'}
        </FastText>
      </View>
      {screen.isEmpty ? (
        <EmptyGridMessage theme={theme} hasFailed={screen.hasFailed} />
      ) : store?.canShow && dimensions ? (
        <GridSection {...{ store, theme, isMenuItem, dimensions, topMenuFocusHandlers, onScroll }} />
      ) : (
        <GridSkeletonTV />
      )}
    </View>
  )
})

export const GridScreenTV = withFocusHistory(GridScreen, Screens.GridScreen, { disableDefaultBackHandler: true })
