import { type Entity, Linear, type RailStoreV2 } from '@integration'
import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { Icon } from '@/ui/icons/Icon'
import { CardChannelLogo } from './CardChannelLogo'

/** What a locked card shows in its centre: a channel's logo, or a lock. A plain function, not a component. */
export const CardIcon = (asset: Entity, railStore: Pick<RailStoreV2, 'itemImage'>): ReactElement => {
  const logoUrl = asset instanceof Linear && railStore.itemImage(asset.data).imageUrl
  return logoUrl ? <CardChannelLogo url={logoUrl} style={styles.logo} /> : <Icon name="circleLock" />
}

const styles = StyleSheet.create({
  logo: { width: dip(140), height: dip(80) },
})
