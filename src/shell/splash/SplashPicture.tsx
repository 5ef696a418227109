import type { PropsWithChildren } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/colors'
import { getSplashLook } from './SplashSource'

const { splashMediaSource, splashBackground, isStatic, isGif } = getSplashLook()

/** The splash's background and still image. It is drawn before the program has loaded: keep its imports few. */
export const SplashPicture = ({ children }: PropsWithChildren) => (
  <View style={styles.screen} testID="Splash">
    {isStatic && splashMediaSource && (
      <Image
        source={splashMediaSource}
        defaultSource={splashMediaSource}
        fadeDuration={0}
        resizeMode="contain"
        style={styles.image}
      />
    )}
    {children}
  </View>
)

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: isGif ? COLORS.grayscale1 : splashBackground,
  },
  image: { position: 'absolute', width: '100%', height: '100%' },
})
