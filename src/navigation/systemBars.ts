import { useIsFocused, useNavigation } from '@react-navigation/native'
import { action, observable } from 'mobx'
import { useEffect } from 'react'
import { StatusBar } from 'react-native'
import { isAndroid, isIOS, isMobile, useMobileScreenDimensions } from '@/platform/device'

export interface HomeIndicatorSettings {
  autoHidden?: boolean
}

/** The main stack hands it to all its screens as an option. */
export const isHomeIndicatorAutoHidden = observable.box(false)

/** The settings of the mounted screens that have one, the most recent last. */
const homeIndicatorStack: HomeIndicatorSettings[] = []

export const updateNativeHomeIndicator = action(({ autoHidden = false }: HomeIndicatorSettings): void => {
  if (isIOS) isHomeIndicatorAutoHidden.set(autoHidden)
})

export const popAndGetPreviousProps = (): HomeIndicatorSettings => {
  homeIndicatorStack.pop()
  return homeIndicatorStack.at(-1) ?? { autoHidden: false }
}

/** Holds while the screen is mounted, also under other screens. */
export const useIosHomeIndicator = ({ autoHidden }: HomeIndicatorSettings): void => {
  useEffect(() => {
    homeIndicatorStack.push({ autoHidden })
    updateNativeHomeIndicator({ autoHidden })
    return () => updateNativeHomeIndicator(popAndGetPreviousProps())
  }, [autoHidden])
}

/** Hides the bar while the screen is in front. */
export const useAndroidAutoHideNavigationBar = (): void => {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isAndroid && isMobile) navigation.setOptions({ navigationBarHidden: isFocused })
  }, [navigation, isFocused])
}

export const useLandscapeHideStatusBar = (): void => {
  const { width, height } = useMobileScreenDimensions()
  const isLandscape = width > height
  useEffect(() => {
    if (!isLandscape) return
    StatusBar.setHidden(true, 'none')
    return () => StatusBar.setHidden(false, 'slide')
  }, [isLandscape])
}
