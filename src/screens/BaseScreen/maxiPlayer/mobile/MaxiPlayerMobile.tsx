/*
 * Stacks the layers over the video on phones and tablets, from the preview picture at the back to
 * the texts and buttons at the front. useMaxiPlayerMobile supplies the container's size and the
 * flags that choose the layers. The whole area is pressable and opens the full screen. Until the
 * metas are loaded, a skeleton stands in for texts and buttons, and the lock is held back too.
 */
import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { playerStore } from '@/player/PlayerStore'
import type { Theme } from '@/ui/theme/Theme'
import { MaxiAgeRestriction } from '../parts/MaxiAgeRestriction'
import { MaxiPause } from '../parts/MaxiPause'
import { PreviewImage } from '../parts/PreviewImage'
import { ProgramInfo } from '../parts/ProgramInfo'
import { Buttons, openFullScreen } from './Buttons'
import { MaxiMobileGradient } from './MaxiMobileGradient'
import { MaxiSkeleton } from './MaxiSkeleton'
import { useMaxiPlayerMobile } from './useMaxiPlayerMobile'
import { VideoShade } from './VideoShade'

interface MaxiPlayerMobileProps {
  theme: Theme
  /**
   * Undefined leaves the picture out.
   */
  previewImageSource: string | undefined
}

/** The texts and buttons over the live channel at the top of a page. The video itself lies behind the page. */
export const MaxiPlayerMobile = observer(({ theme, previewImageSource }: MaxiPlayerMobileProps) => {
  // More than a read: the hook mutes the player on mount, sets the video's frame while the maxi
  // player is active, and on unmount mutes again and hides the player.
  const maxi = useMaxiPlayerMobile(theme)
  // With isBehindPage the container is shorter than the video by the part that the rails cover.
  // VideoShade needs a parent of the video's size, so it isn't drawn here then.
  const { containerStyles, isBehindPage, isMetasLoaded, isMuted, requiresAgeCheck, isHeld } = maxi
  return (
    // The full-screen button says the same to a screen reader, which wouldn't find the buttons in another one.
    <Pressable
      style={containerStyles}
      onPress={openFullScreen}
      accessible={false}
      focusable={false}
      testID="maxiPlayer"
    >
      <PreviewImage
        width={containerStyles.width}
        height={containerStyles.height}
        initialVideoLoaded={playerStore.initialVideoLoaded}
        uri={previewImageSource}
      />
      {isBehindPage ? null : <VideoShade color={theme.backgroundColor} />}
      <MaxiMobileGradient backgroundColor={theme.backgroundColor} />
      {isMetasLoaded && requiresAgeCheck ? <MaxiAgeRestriction /> : null}
      {isHeld ? <MaxiPause /> : null}
      {isMetasLoaded ? (
        <View style={styles.row}>
          <View style={styles.info}>
            <ProgramInfo theme={theme} />
          </View>
          <Buttons isMuted={isMuted} isParentalRestricted={requiresAgeCheck} />
        </View>
      ) : (
        <MaxiSkeleton />
      )}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  info: { width: '75%' },
})
