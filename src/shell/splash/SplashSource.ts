import gif from '@/assets/splash-gif.gif'
import jpg from '@/assets/splash-jpg.jpg'
import mp4 from '@/assets/splash-mp4.mp4'
import png from '@/assets/splash-png.png'
import { config, SplashExtensionEnum } from '@/config/config'
import { COLORS } from '@/ui/colors'

const style = { backgroundColor: config.SPLASH_BACKGROUND, spinnerColor: config.SPLASH_IMG_SPINNER }

export const SplashSource: Record<SplashExtensionEnum, { style: typeof style; source?: number }> = {
  jpg: { style, source: jpg },
  png: { style, source: png },
  mp4: { style, source: mp4 },
  gif: { style, source: gif },
  spinner: { style },
}

export const getSplashLook = (type = config.SPLASH_TYPE) => {
  const { source, style } = SplashSource[type]
  const isGif = type === SplashExtensionEnum.gif
  return {
    splashMediaSource: source,
    splashBackground: style.backgroundColor || COLORS.splashBackground,
    splashIndicationColor: style.spinnerColor || COLORS.grayscale6,
    isGif,
    isStatic: !isGif && type !== SplashExtensionEnum.mp4,
  }
}
