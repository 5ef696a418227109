import { StyleSheet, View } from 'react-native'
import { styleHelpers } from '@/ui/styleHelpers'
import type { OfflineScreenProps } from './getOfflineTranslationTexts'
import { OfflineErrorMobile } from './mobile/OfflineErrorMobile'
import { useOfflineScreen } from './useOfflineScreen'

export const OfflineScreenMobile = (props: OfflineScreenProps) => (
  <View style={[styleHelpers.flexOneCentered, styles.screen]}>
    <OfflineErrorMobile {...useOfflineScreen(props)} />
  </View>
)

const styles = StyleSheet.create({
  screen: { padding: 20 },
})
