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
  onRetry: () => void
}

export const PurchaseContent = ({ purchasePreState, ...props }: PurchaseContentProps) => (
  <View style={styles.content}>
    <Description theme={props.theme} data={props.data} />
    <PurchasePreState {...props} state={purchasePreState} />
  </View>
)

const styles = StyleSheet.create({
  content: deviceSelect({
    tv: { flex: 1, paddingTop: dip(110), paddingBottom: dip(88), paddingHorizontal: dip(112) },
    tablet: { flex: 1, marginStart: 30 },
    phone: { marginTop: 20 },
  }),
})
