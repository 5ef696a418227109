/*
 * Picks the channel's logo from a map of images and draws it in a box sized for the device. The
 * player store's images come first, and the caller's fill in until it has some.
 */
import { type ImageMap, VodAsset } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { FadeInImage } from '@/ui/FadeInImage'
import { getImageByHeight } from '@/ui/images/getImageByHeight'

/**
 * The film check comes before the images, because these may be the hero channel's fallback, whose
 * logo doesn't belong to a film.
 */
export const generateLogo = (asset: object | undefined, images: ImageMap | undefined): string | undefined =>
  asset instanceof VodAsset ? undefined : getImageByHeight(images, '16x9', isTV ? dip(50) : 22)?.url

interface LogoProps {
  /** The images of the hero rail's first channel, until the player store has its own. */
  images?: ImageMap | undefined
}

/**
 * Reads the store while rendering, so the calling component must be an observer to follow a change
 * of channel.
 */
export const useLogo = ({ images }: LogoProps) => generateLogo(playerStore.asset, playerStore.metas.images ?? images)

/** The channel's logo; a placeholder without one. */
export const Logo = observer((props: LogoProps) => (
  <FadeInImage source={{ uri: useLogo(props) }} resizeMode="contain" style={styles.logo} />
))

const styles = StyleSheet.create({
  logo: deviceSelect({
    tv: { width: dip(128), height: dip(60) },
    tablet: { width: 72, height: 62 },
    phone: { width: 60, height: 35 },
  }),
})
