import { observer } from 'mobx-react-lite'
import { ActivityIndicator, Image, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { ClipView } from '@/platform/clip/ClipView'
import { dip, isTV } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { isWaitingForNetwork } from './isWaitingForNetwork'
import { SplashPicture } from './SplashPicture'
import { useSplash } from './useSplash'

/** Covers everything until the application has started. */
export const Splash = observer(() => {
  const { isVisible, splashMediaSource, splashIndicationColor, isStatic, isGif, setIsVideoCompleted } = useSplash()
  if (!isVisible) return null

  return (
    <SplashPicture>
      {isStatic || !splashMediaSource ? (
        <ActivityIndicator size={isTV ? 'large' : 'small'} color={splashIndicationColor} style={styles.indicator} />
      ) : isGif ? (
        <Image source={splashMediaSource} style={styles.gif} />
      ) : (
        <ClipView source={splashMediaSource} onEnd={() => setIsVideoCompleted(true)} />
      )}
      {isWaitingForNetwork.get() && (
        <FastText style={[font400(isTV ? 32 : 16, splashIndicationColor), styles.notice]}>
          {i18n.t('page.Splash.waitingForNetwork')}
        </FastText>
      )}
    </SplashPicture>
  )
})

const styles = StyleSheet.create({
  indicator: { position: 'absolute', bottom: dip(60) },
  notice: { position: 'absolute', bottom: isTV ? dip(150) : 100, opacity: 0.8 },
  gif: { transform: [{ scale: dip(1) }] },
})
