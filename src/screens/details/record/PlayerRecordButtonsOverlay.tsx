/*
 * Draws the record chooser over the player, for the programme that was on when it opened. The
 * theme comes from the route's params and the programme from playerStore. On TV the choices stand
 * in a translucent band that fades in at the bottom; elsewhere they stand in the chooser card.
 */
import { Program } from '@integration'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { useRouteParams } from '@/navigation/useRouteParams'
import { dip, isTV } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { getMosaicProgram } from '@/programmes/mosaic'
import { FadeInView } from '@/ui/animation/FadeInView'
import { addAlpha } from '@/ui/colors'
import { useLeaveOnBack } from '../useLeaveOnBack'
import { RecordChoices } from './RecordChoices'
import { RecordChooserCard } from './RecordChooserCard'

const Overlay = observer(() => {
  const { theme } = useRouteParams<'PlayerRecordButtonsOverlay'>()
  useLeaveOnBack()
  // The channel may go on to its next programme while the viewer chooses.
  const [program] = useState(() => getMosaicProgram(playerStore.asset))
  // This check comes after the hooks, since React needs the same hooks on each render.
  if (!(program instanceof Program)) return null
  const chooser = { program, theme, screen: Screens.PlayerRecordButtonsOverlay }
  if (!isTV) return <RecordChooserCard {...chooser} />
  return (
    <FadeInView style={[styles.band, { backgroundColor: addAlpha(theme.backgroundColor, 0.85) }]}>
      <RecordChoices {...chooser} />
    </FadeInView>
  )
})

/** The record chooser over the running picture. */
export const PlayerRecordButtonsOverlay = withFocus(Overlay, Screens.PlayerRecordButtonsOverlay, {
  // False declines the back press in the focus system, so that it is left to useLeaveOnBack.
  customBackHandler: () => false,
})

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: dip(280),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
