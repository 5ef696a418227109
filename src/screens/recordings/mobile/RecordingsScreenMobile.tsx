import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { MobileHeader } from '@/widgets/MobileHeader/MobileHeader'
import { useRecordingsPage } from '../hooks/useRecordingsPage'
import { withRecordingsPage } from '../recordingsPage'
import { RecordingsGridMobile } from './RecordingsGridMobile'

export const useRecordingsScreen = () => {
  const page = useRecordingsPage()
  return { ...page, containerStyle: { flex: 1, backgroundColor: page.theme.backgroundColor } }
}

const RecordingsScreen = observer(() => {
  const { theme, containerStyle, recordStore, isInitialized } = useRecordingsScreen()
  return (
    <View style={containerStyle} testID="recordingsScreen">
      <MobileHeader theme={theme} title={recordStore?.name} withBackBtn />
      {recordStore && <RecordingsGridMobile {...{ recordStore, isInitialized, theme }} />}
    </View>
  )
})

export const RecordingsScreenMobile = withRecordingsPage(RecordingsScreen)
