import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { withFocusHistory } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { FastText } from '@/ui/FastText'
import { RECORDING_INFO_HEIGHT } from '@/widgets/grid/constants'
import { GridTopMenu } from '@/widgets/grid/tv/page/GridTopMenu'
import { useGridPage } from '@/widgets/grid/tv/page/useGridPage'
import { useRecordingsPage } from '../hooks/useRecordingsPage'
import { withRecordingsPage } from '../recordingsPage'
import { RecordingsGrid } from './RecordingsGrid'

export const useRecordingsScreen = () => {
  const page = useRecordingsPage()
  const { recordStore: store, theme, isEmpty } = page
  return { ...page, ...useGridPage({ store, theme, isEmpty, infoHeight: RECORDING_INFO_HEIGHT }) }
}

const RecordingsScreen = observer(() => {
  const screen = useRecordingsScreen()
  const { recordStore, dimensions, theme, topMenuFocusHandlers, isInitialized, onScroll, screenStyles } = screen
  return (
    <View style={screenStyles.containerStyle} testID="recordingsScreen">
      <GridTopMenu currentRouteLink={screen.link} focusHandlers={topMenuFocusHandlers} isHidden={screen.isMenuHidden} />
      <View style={screenStyles.headerStyle}>
        <FastText numberOfLines={1} style={screenStyles.titleStyle} testID="gridTitle">
          {recordStore?.name}
        </FastText>
      </View>
      {recordStore && dimensions && (
        <RecordingsGrid {...{ recordStore, dimensions, theme, topMenuFocusHandlers, isInitialized, onScroll }} />
      )}
    </View>
  )
})

export const RecordingsScreenTV = withFocusHistory(withRecordingsPage(RecordingsScreen), Screens.RecordingsScreen, {
  disableDefaultBackHandler: true,
})
