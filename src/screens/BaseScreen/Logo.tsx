/*
 * Shows the picture of a rail's first item as a page logo, in a fixed box sized per device. It
 * observes the rail, so the picture appears once the items arrive.
 */
import type { RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { FadeInImage } from '@/ui/FadeInImage'
import { getStoreItemImage } from '@/ui/images/getStoreItemImage'
import { PADDING_LEFT } from '@/widgets/rails/model/constants'

/**
 * The width is six times this, so a tablet's logo is 150 by 25. The picture is stretched to that
 * box, whatever its own ratio.
 */
const HEIGHT = deviceSelect({ tv: dip(50), tablet: 25, phone: 19 })

/** The logo above a page's rails; a placeholder without a picture. */
export const Logo = observer(({ logoWidget }: { logoWidget: RailStoreV2 }) => {
  const [item] = logoWidget.items
  const uri = item && getStoreItemImage(item, logoWidget)?.url
  return (
    <View style={styles.margins} testID="pageLogo">
      <FadeInImage source={{ uri }} resizeMode="stretch" style={styles.logo} />
    </View>
  )
})

const styles = StyleSheet.create({
  margins: {
    marginTop: deviceSelect({ tv: dip(50), tablet: 30, phone: 25 }),
    marginBottom: isTV ? 0 : 16,
    marginLeft: PADDING_LEFT,
  },
  logo: { height: HEIGHT, width: 6 * HEIGHT },
})
