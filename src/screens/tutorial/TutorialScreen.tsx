/*
 * Covers the picture with a spinner until the tutorial is playing, then renders nothing so that
 * the video shows through. Back leaves for the base screen.
 */
import { ActivityIndicator, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { Screens } from '@/navigation/Screens'
import { COLORS } from '@/ui/colors'
import { useTutorialScreen } from './useTutorialScreen'

const TutorialCover = () => {
  const { isTutorialAssetLoaded, containerStyle } = useTutorialScreen()
  if (isTutorialAssetLoaded) return null
  return (
    <View style={containerStyle} testID="tutorialCover">
      <ActivityIndicator size="large" color={COLORS.grayscale6} />
    </View>
  )
}

/**
 * Returning true reports the back press as handled, so nothing else should act on it.
 */
const leave = (): boolean => {
  navigateToBaseScreen()
  return true
}

/** The operator's tutorial plays behind this screen, which only covers the picture until it does. */
export const TutorialScreen = withFocus(TutorialCover, Screens.TutorialScreen, { customBackHandler: leave })
