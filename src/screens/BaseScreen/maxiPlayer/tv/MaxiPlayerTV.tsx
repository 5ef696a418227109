/*
 * Lays out the block at the top of a TV page: preview picture, lock or pause badge, programme
 * texts and two buttons. The player store decides what they show, and the hero rail's first
 * channel fills in until the store has values of its own. That channel's current programme goes to
 * the texts and to both buttons as their fallback. While useIsUnderPlayer is true, picture and
 * texts are left out, but the buttons stay mounted.
 */
import type { Linear } from '@integration'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { getAssetRestrictions } from '@/parental/getAssetRestrictions'
import { sessionStore } from '@/parental/sessionStore'
import { dip, SCREEN_WIDTH_TV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { styleHelpers } from '@/ui/styleHelpers'
import { SCREEN_HEIGHT, TOP_MENU_HEIGHT } from '@/widgets/TopMenu/constants'
import { MaxiAgeRestriction } from '../parts/MaxiAgeRestriction'
import { MaxiPause } from '../parts/MaxiPause'
import { PreviewImage } from '../parts/PreviewImage'
import { ProgramInfo } from '../parts/ProgramInfo'
import { useIsUnderPlayer } from '../useIsUnderPlayer'
import { useMaxiPlayer } from '../useMaxiPlayer'
import { DetailsButton } from './DetailsButton'
import { FullScreenButton, type FullScreenButtonProps } from './FullScreenButton'

/**
 * heroRailFirstProgram is omitted because the block takes it from playingAsset.
 */
export interface MaxiPlayerTVProps extends Omit<FullScreenButtonProps, 'heroRailFirstProgram'> {
  currentRouteLink: string
  /** The hero rail's first channel. */
  playingAsset: Linear | undefined
  previewImageSource: string | undefined
}

/** Without a PIN the hero channel doesn't play. A lock then says why there is no picture. */
const getLockedRating = (channel: Linear | undefined): number | undefined => {
  // Once the store has an asset, the check from useMaxiPlayer alone decides about the lock.
  if (playerStore.asset) return undefined
  const { parentalRating, requiredAccessLevel } = getAssetRestrictions(channel)
  // An equal level is enough. If the channel requires 2 and the session has 1, its rating is
  // returned; if the session has 2, the result is undefined.
  return requiredAccessLevel > sessionStore.ageRestrictionLevel ? parentalRating : undefined
}

export const MaxiPlayerTV = observer((props: MaxiPlayerTVProps) => {
  // What remains in buttons goes to both of them: the theme, the focus neighbours above and below,
  // and onFocus.
  const { currentRouteLink, welcomePopupShown, setFocusableId, playingAsset, previewImageSource, ...buttons } = props
  const { parentalRating, requiresAgeCheck, isHeld } = useMaxiPlayer()
  const isUnderPlayer = useIsUnderPlayer()
  const program = playingAsset?.currentProgram
  // Undefined means no lock, so the check below compares with it and not for truth: a rating of 0
  // still shows the lock, though without a number.
  const lockedRating = requiresAgeCheck ? parentalRating : getLockedRating(playingAsset)

  // The picture starts TOP_MENU_HEIGHT above the block, so that it also fills the area of the top
  // menu.
  return (
    <RenderProbe id="MaxiPlayer">
      <View style={styles.block}>
        <PreviewImage
          width={SCREEN_WIDTH_TV}
          height={SCREEN_HEIGHT}
          top={-TOP_MENU_HEIGHT}
          initialVideoLoaded={playerStore.initialVideoLoaded}
          uri={isUnderPlayer ? undefined : previewImageSource}
        />
        {lockedRating === undefined ? null : <MaxiAgeRestriction parentalRating={lockedRating} />}
        {isHeld ? <MaxiPause /> : null}
        {isUnderPlayer ? null : (
          <ProgramInfo theme={props.theme} heroRailFirstProgram={program} images={playingAsset?.data.images} />
        )}
        <View style={styleHelpers.inline}>
          <FullScreenButton
            {...buttons}
            heroRailFirstProgram={program}
            welcomePopupShown={welcomePopupShown}
            setFocusableId={setFocusableId}
          />
          <DetailsButton {...buttons} heroRailFirstProgram={program} currentRouteLink={currentRouteLink} />
        </View>
      </View>
    </RenderProbe>
  )
})

/**
 * The contents stand at the bottom of the block, so a missing subtitle moves the title and not the
 * buttons.
 */
const styles = StyleSheet.create({
  // A fixed height, so that the rails stay where they are when a subtitle comes or goes.
  block: { height: dip(505), justifyContent: 'flex-end', paddingHorizontal: dip(100), paddingBottom: dip(20) },
})
