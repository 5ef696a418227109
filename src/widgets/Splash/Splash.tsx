import { observer } from 'mobx-react-lite'
import { ActivityIndicator, Image, StyleSheet } from 'react-native'
import { ClipView } from '../../platform/clip/ClipView'
import { dip, isTV } from '../../platform/device'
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
    </SplashPicture>
  )
})

const styles = StyleSheet.create({
  indicator: { position: 'absolute', bottom: dip(60) },
  gif: { transform: [{ scale: dip(1) }] },
})
