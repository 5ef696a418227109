import { getImageByHeight, getWidthByHeight, type Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { epgStore } from '@/guide/EpgStore'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { dip } from '@/platform/device'
import { CrossFadeInImage } from '@/ui/CrossFadeInImage'
import { FastGradient } from '@/ui/port/FastGradient'
import { getEPGTheme } from '@/ui/theme/screenThemes'
import { ChannelLogo, getLogoUrl } from '../grid/ChannelLogo'

export const EPG_TOP_SHELF_CARD_POSTER_HEIGHT_DIP = 214

const DEFAULT_POSTER_COLORS = ['#6F6F83', '#444458'] as const

export const ProgramDefaultPoster = ({
  channel,
  width,
  height,
}: {
  channel: Linear
  width: number
  height: number
}) => {
  const logoUrl = getLogoUrl(channel)
  return (
    <FastGradient colors={DEFAULT_POSTER_COLORS} style={[styles.poster, { width, height }]}>
      {logoUrl ? <ChannelLogo url={logoUrl} style={styles.logo} /> : null}
    </FastGradient>
  )
}

export const EPGTopShelfCardPoster = observer(() => {
  const { currentShelfProgram: program, vordal } = epgStore
  if (!program || !vordal) return null

  const { images } = program.data
  const height = EPG_TOP_SHELF_CARD_POSTER_HEIGHT_DIP
  const size = { width: dip(images ? getWidthByHeight(height, vordal.imageRatio) : height), height: dip(height) }
  const uri = images && getImageByHeight(height, vordal.imageRatio, images).url
  if (uri)
    return <CrossFadeInImage {...size} source={{ uri }} theme={getEPGTheme()} locked={shouldAssetBeLocked(program)} />
  const channel = epgStore.currentChannel
  return channel ? <ProgramDefaultPoster {...size} channel={channel} /> : null
})

const styles = StyleSheet.create({
  poster: { alignItems: 'center', justifyContent: 'center' },
  logo: { width: dip(140), height: dip(60) },
})
