import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet } from 'react-native'
import { Program } from '../../../../integration'
import { withFocus } from '../../../focus/withFocus'
import { i18n } from '../../../localization/i18n'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { useRouteParams } from '../../../navigation/useRouteParams'
import { dip, isMobile, isTV } from '../../../platform/device'
import { playerStore } from '../../../player/PlayerStore'
import { getMosaicProgram } from '../../../programmes/mosaic'
import { FadeInView } from '../../../ui/animation/FadeInView'
import { addAlpha } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font400 } from '../../../ui/fonts'
import { useLeaveOnBack } from '../useLeaveOnBack'
import { RecordChoices } from './RecordChoices'

const Overlay = observer(() => {
  const { theme } = useRouteParams<'PlayerRecordButtonsOverlay'>()
  useLeaveOnBack()
  const program = getMosaicProgram(playerStore.asset)
  if (!(program instanceof Program)) return null
  const backgroundColor = addAlpha(theme.backgroundColor, isTV ? 0.6 : 0.85)
  return (
    <FadeInView style={[isTV ? styles.band : styles.corner, { backgroundColor }]}>
      <RecordChoices program={program} theme={theme} screen={Screens.PlayerRecordButtonsOverlay} />
      {isMobile && (
        <Pressable role="button" onPress={navigationServices.goBack} style={styles.close}>
          <FastText style={[font400(theme.btnFontSize, theme.textColor), styles.underlined]}>
            {i18n.t('widget.WelcomePopup.close')}
          </FastText>
        </Pressable>
      )}
    </FadeInView>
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
  // Above the player's progress bar and buttons, which would show through.
  corner: { position: 'absolute', right: 48, bottom: 104, width: 208, paddingVertical: 8, borderRadius: 8 },
  close: { alignItems: 'center', justifyContent: 'center', height: 44 },
  underlined: { textDecorationLine: 'underline' },
})
