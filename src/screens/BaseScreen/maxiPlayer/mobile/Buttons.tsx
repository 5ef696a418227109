/*
 * Draws the round mute and full-screen buttons of the inline player, one above the other. The
 * caller passes in the mute and parental state, while the full-screen press reads the player store
 * itself.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { openFromHere } from '@/parental/openedScreens'
import { toggleMute } from '@/player/control/volume'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'

interface ButtonsProps {
  isMuted: boolean
  isParentalRestricted: boolean
}

/**
 * Reads the store at the moment of the press, so the player screen continues from where the inline
 * video is. Without an asset the press does nothing.
 */
export const openFullScreen = () => {
  const { asset, progress } = playerStore
  // `progress` is in milliseconds: 90,000 becomes a start at 90 seconds.
  const startPosition = { type: 'TIME', timeSeconds: progress / 1000 } as const
  if (asset) openFromHere(() => navigateToPlayerScreen({ asset, startPosition }))
}

export const useButtons = ({ isMuted }: ButtonsProps) =>
  ({ muteIcon: isMuted ? 'volumeOff' : 'volumeOn', onMute: toggleMute, onFullScreen: openFullScreen }) as const

interface RoundButtonProps {
  icon: IconName
  label: string | undefined
  onPress: () => void
  testID: string
}

/**
 * The remaining props, `onPress` and `testID`, go straight to the `Pressable`.
 */
const RoundButton = ({ icon, label, ...props }: RoundButtonProps) => (
  <Pressable {...props} role="button" aria-label={label} style={styles.button}>
    <Icon name={icon} style={styles.icon} />
  </Pressable>
)

export const Buttons = (props: ButtonsProps) => {
  const { muteIcon, onMute, onFullScreen } = useButtons(props)
  // The label names what a press will do, whereas the icon shows the present state: muted gives
  // `volumeOff` with the `soundOn` text.
  const muteLabel = i18n.t(props.isMuted ? 'maxiPlayer.buttons.soundOn' : 'maxiPlayer.buttons.soundOff')
  // A parental restriction removes the mute button but leaves full screen in place.
  return (
    <View style={styles.column}>
      {props.isParentalRestricted ? null : (
        <RoundButton icon={muteIcon} label={muteLabel} onPress={onMute} testID="maxiMute" />
      )}
      <RoundButton
        icon="fullScreen"
        label={i18n.t('maxiPlayer.buttons.fullScreen')}
        onPress={onFullScreen}
        testID="maxiPlay"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.dark40,
  },
  icon: { width: 22, height: 22 },
})
