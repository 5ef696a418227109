import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useBackButton } from '@/platform/back/useBackButton'
import { dip } from '@/platform/device'
import { Picture } from '@/ui/images/Picture'
import { testIds } from '@/ui/testIds'
import { usePromoScreen } from './usePromoScreen'

/** The loading page between the sign-in and the home page. */
export const PromotionScreen = observer(() => {
  const { containerStyle, loaderGifSource } = usePromoScreen()
  useBackButton(() => true)
  return (
    <View style={containerStyle} testID={testIds.loadingScreen.promotionScreen}>
      <Picture source={loaderGifSource} style={styles.loader} />
    </View>
  )
})

const styles = StyleSheet.create({
  loader: { width: dip(100), height: dip(100) },
})
