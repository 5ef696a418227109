import { StyleSheet } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { FadeInImage } from '@/ui/FadeInImage'

const HEIGHT = deviceSelect({ tv: dip(50), tablet: 25, phone: 19 })
const ASPECT_RATIO = 6

/** The logo of the provider whose titles a grid shows. */
export const GridLogo = ({ uri }: { uri: string }) => (
  <FadeInImage source={{ uri }} resizeMode="stretch" style={styles.logo} />
)

const styles = StyleSheet.create({
  logo: {
    height: HEIGHT,
    width: HEIGHT * ASPECT_RATIO,
    marginTop: deviceSelect({ tv: dip(40), tablet: 20, phone: 15 }),
    marginBottom: deviceSelect({ tv: 0, tablet: 11, phone: 5 }),
  },
})
