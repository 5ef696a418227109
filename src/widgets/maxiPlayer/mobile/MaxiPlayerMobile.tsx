/*
 * Stacks what lies over the video, from back to front: the preview picture, a shade on phones, a
 * gradient, the lock, and the programme's texts and buttons. Later siblings cover earlier ones, so
 * their order matters. The hook supplies the container's size and sets up the native video behind
 * it. Until the metadata is loaded, a skeleton takes the place of texts and buttons, and no lock
 * is shown.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { isPhone } from '../../../platform/device'
import { store } from '../../../stores/store'
import type { Theme } from '../../../ui/theme/Theme'
import { MaxiAgeRestriction } from '../parts/MaxiAgeRestriction'
import { PreviewImage } from '../parts/PreviewImage'
import { ProgramInfo } from '../parts/ProgramInfo'
import { Buttons } from './Buttons'
import { MaxiMobileGradient } from './MaxiMobileGradient'
import { MaxiSkeleton } from './MaxiSkeleton'
import { useMaxiPlayerMobile } from './useMaxiPlayerMobile'
import { VideoShade } from './VideoShade'

interface MaxiPlayerMobileProps {
  theme: Theme
  previewImageSource: string | undefined
}

/** The texts and buttons over the live channel at the top of a page. The video itself lies behind the page. */
export const MaxiPlayerMobile = observer(({ theme, previewImageSource }: MaxiPlayerMobileProps) => {
  // The container is transparent, letting the video through, unless an age check is required; then
  // it takes the theme's background colour. The hook reads the player's store during this render,
  // so the observer also follows the volume and the active state.
  const { containerStyles, isMetasLoaded, isMuted, requiresAgeCheck } = useMaxiPlayerMobile(theme)
  return (
    <View style={containerStyles} testID="maxiPlayer">
      <PreviewImage
        width={containerStyles.width}
        height={containerStyles.height}
        initialVideoLoaded={store.player.initialVideoLoaded}
        uri={previewImageSource}
      />
      {isPhone ? <VideoShade color={theme.backgroundColor} /> : null}
      <MaxiMobileGradient backgroundColor={theme.backgroundColor} />
      {isMetasLoaded && requiresAgeCheck ? <MaxiAgeRestriction /> : null}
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
    </View>
  )
})

/**
 * The texts take three quarters of the width, leaving the rest to the buttons, which line up with
 * the bottom of the texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  info: { width: '75%' },
})
