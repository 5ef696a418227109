import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { useRouteParams } from '@/navigation/useRouteParams'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MODAL_FOCUS_OPTIONS } from '../leavePurchaseScreen'
import { PosterSection } from './PosterSection'
import { PurchaseContent } from './PurchaseContent'
import { PurchasePreStateType, useSubscriptionPurchase } from './useSubscriptionPurchase'

const PurchaseScreen = observer(() => {
  const theme = getRootTheme()
  const { posterUrl, ...content } = useSubscriptionPurchase(useRouteParams<'PurchaseScreen'>()?.packageID)
  const isLoading = content.purchasePreState === PurchasePreStateType.Loading
  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]}>
      <PosterSection theme={theme} data={content.data} posterUrl={posterUrl} />
      {isLoading ? <FullScreenSpinner theme={theme} /> : <PurchaseContent theme={theme} {...content} />}
    </View>
  )
})

export const PurchaseScreenTV = withFocus(PurchaseScreen, 'PurchaseScreenTV', MODAL_FOCUS_OPTIONS)

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row' },
})
