/*
 * Draws the round play/pause button of the television player and ties it into the focus layout.
 * Its state comes from the store and its handlers from usePlayPauseButtonTV. The neighbours are
 * given explicitly: up and left point back at the button itself, so the focus stays put, and right
 * does so too except on tvOS, where it leads to the seek bar.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { dip, isTVOS } from '@/platform/device'
import { playerButtonId } from '@/player/keys/playerButtonId'
import { playerStore } from '@/player/PlayerStore'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { styleHelpers } from '@/ui/styleHelpers'
import { isDrovi } from '@/ui/theme/isDrovi'
import type { PlayPauseButtonProps } from '../PlayPauseButtonProps'
import { usePlayPauseButtonTV } from './usePlayPauseButtonTV'

const PLAY = playerButtonId('play')
const SIZE = dip(120)

/**
 * Must agree with the row in PlayerButtons: the mosaic button stands first when it is shown, and a
 * disabled replay button is passed over for the information button.
 */
const getButtonBelow = () => {
  if (playerStore.isMosaic) return playerButtonId('mosaic')
  return playerButtonId(playerStore.isStartOverDisabled ? 'information' : 'replay')
}

export const PlayPauseButtonTV = observer((props: PlayPauseButtonProps) => {
  const handlers = usePlayPauseButtonTV(props)
  const { isPlaying, isSeeking, isPlayerButtonsEnabled, isPlayButtonDisabled } = playerStore
  return (
    <ButtonV2
      {...handlers}
      theme={props.theme}
      focusableId={PLAY}
      requestFocus={!isPlayButtonDisabled}
      disabled={isPlayButtonDisabled}
      immovableFocus={props.immovableFocus}
      nextFocusUp={PLAY}
      nextFocusLeft={PLAY}
      nextFocusRight={isTVOS ? playerButtonId('seekBar') : PLAY}
      nextFocusDown={getButtonBelow()}
      iconName={isPlaying ? 'pauseBig' : 'playBig'}
      iconStyle={[{ tintColor: props.theme.btnTextColor }, !isPlaying && styles.playIcon]}
      style={[props.style, (isSeeking || !isPlayerButtonsEnabled) && styleHelpers.disabledButton]}
      containerStyle={[styles.circle, !isPlayerButtonsEnabled && !isDrovi() && styleHelpers.disabledButton]}
      testID={props.testID}
    />
  )
})

/**
 * A radius of half the side, 60 for a side of 120, makes the body a circle.
 */
const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, paddingHorizontal: 0, borderRadius: SIZE / 2 },
  playIcon: { transform: [{ translateX: dip(5) }] },
})
