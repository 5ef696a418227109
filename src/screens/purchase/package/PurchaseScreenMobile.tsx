import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useRouteParams } from '@/navigation/useRouteParams'
import { isTablet } from '@/platform/device'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { SectionHeader } from '../../profile/parts/SectionHeader'
import { PosterSection } from './PosterSection'
import { PurchaseContent } from './PurchaseContent'
import { useSubscriptionPurchase } from './useSubscriptionPurchase'

export const PurchaseScreenMobile = observer(() => {
  const theme = getRootTheme()
  const packageID = useRouteParams<'PurchaseScreen'>()?.packageID
  const { posterUrl, ...content } = useSubscriptionPurchase(packageID)
  return (
    <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor }]}>
      <SectionHeader theme={theme} title={content.data.title} />
      <ScrollView contentContainerStyle={styles.content}>
        <PosterSection theme={theme} data={content.data} posterUrl={posterUrl} />
        <PurchaseContent theme={theme} {...content} />
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  content: isTablet ? { flexDirection: 'row', padding: 30 } : { paddingVertical: 20, paddingHorizontal: 15 },
})
