import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { Program } from '../../../../integration'
import { withFocus } from '../../../focus/withFocus'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { useRouteParams } from '../../../navigation/useRouteParams'
import { dip, isTV } from '../../../platform/device'
import { playerStore } from '../../../player/PlayerStore'
import { getMosaicProgram } from '../../../programmes/mosaic'
import { FadeInView } from '../../../ui/animation/FadeInView'
import { addAlpha } from '../../../ui/colors'
import { CloseButton } from '../../../widgets/popups/CloseButton'
import { PopupCard } from '../../../widgets/popups/PopupCard'
import { useLeaveOnBack } from '../useLeaveOnBack'
import { RecordChoices } from './RecordChoices'

const Overlay = observer(() => {
  const { theme } = useRouteParams<'PlayerRecordButtonsOverlay'>()
  useLeaveOnBack()
  const program = getMosaicProgram(playerStore.asset)
  if (!(program instanceof Program)) return null
  const choices = <RecordChoices program={program} theme={theme} screen={Screens.PlayerRecordButtonsOverlay} />
  if (isTV) {
    const backgroundColor = addAlpha(theme.backgroundColor, 0.6)
    return <FadeInView style={[styles.band, { backgroundColor }]}>{choices}</FadeInView>
  }
  return (
    <PopupCard theme={theme} onClose={navigationServices.goBack} style={styles.card}>
      <CloseButton onPress={navigationServices.goBack} color={theme.textColor} />
      {choices}
    </PopupCard>
  )
})

/** The record chooser over the running picture. */
export const PlayerRecordButtonsOverlay = withFocus(Overlay, Screens.PlayerRecordButtonsOverlay, {
  customBackHandler: () => false,
})

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: dip(215),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  card: { maxWidth: 400, paddingTop: 48, paddingBottom: 28 },
})
