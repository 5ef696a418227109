import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { Description } from './Description'
import { PurchasePreState } from './PurchasePreState'
import type { PackageData, PurchasePreStateType } from './useSubscriptionPurchase'

interface PurchaseContentProps {
  theme: Theme
  data: PackageData
  purchasePreState: PurchasePreStateType
  onBackPress: () => void
}

export const PurchaseContent = ({ theme, data, purchasePreState, onBackPress }: PurchaseContentProps) => (
  <View style={styles.content}>
    <Description theme={theme} data={data} />
    <PurchasePreState state={purchasePreState} theme={theme} data={data} onBackPress={onBackPress} />
  </View>
)

const styles = StyleSheet.create({
  content: deviceSelect({
    tv: { flex: 1, paddingTop: dip(110), paddingBottom: dip(88), paddingHorizontal: dip(112) },
    tablet: { flex: 1, marginStart: 30 },
    phone: { marginTop: 20 },
  }),
})
