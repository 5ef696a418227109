import { observer } from 'mobx-react-lite'
import type { ImageStyle, StyleProp } from 'react-native'
import { StyleSheet } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { FadeInImage } from '@/ui/FadeInImage'

export const ProviderLogo = observer(({ style }: { style?: StyleProp<ImageStyle> }) => {
  const { isProviderAsset, providerLogoUrl: uri } = detailsStore.metadata?.provider ?? {}
  if (!isProviderAsset || !uri) return null
  return <FadeInImage source={{ uri }} resizeMode="stretch" style={[styles.logo, style]} errorComponent={false} />
})

const HEIGHT = deviceSelect({ tv: dip(40), tablet: 25, phone: 19 })

const styles = StyleSheet.create({
  logo: {
    width: 6 * HEIGHT,
    height: HEIGHT,
    ...(isTV ? { alignSelf: 'center', marginTop: dip(32) } : { alignSelf: 'flex-start', marginBottom: 12 }),
  },
})
