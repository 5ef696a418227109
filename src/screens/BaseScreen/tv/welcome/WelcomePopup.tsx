/*
 * Greets the viewer by name in a full-width box at the bottom of the page, with the texts on one
 * side and the buttons on the other. Name, focus ids and handlers come from `useWelcomePopup`.
 * Whether there is a tutorial asset decides both if the play button exists and which button asks
 * for the focus, so exactly one button asks for it either way. The component holds no open state:
 * a button press reaches `onWelcomePopupClosed`, and the popup goes once its owner stops rendering
 * it.
 */
import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600, font700 } from '@/ui/fonts'
import { testIds } from '@/ui/testIds'
import type { Theme } from '@/ui/theme/Theme'
import { PopupContainer } from '@/widgets/popups/PopupContainer'
import { useWelcomePopup } from './useWelcomePopup'

interface WelcomePopupProps {
  testID: string
  theme: Theme
  /**
   * Runs on a press of either button. The owner has to unmount the popup in answer, since nothing
   * here hides it.
   */
  onWelcomePopupClosed: () => void
}

/** Greets the viewer on a device's first page, until one of its buttons is pressed. */
export const WelcomePopup = observer(({ testID, theme, onWelcomePopupClosed }: WelcomePopupProps) => {
  // Stays ahead of the early return below, because React needs the same hooks in the same order on
  // each render.
  const { userFullName, requestFocus, focusableIds, tutorialAssetId, handleClose, onPlayPressed } = useWelcomePopup({
    onWelcomePopupClosed,
  })
  // A modal would also lie over a screen that a key has opened above the page.
  if (!useIsFocused()) return null

  // With a name the translated greeting is followed by a comma and the name, as in "Welcome, Ann
  // Lee"; without one it ends in an exclamation mark.
  const title = `${i18n.t('widget.WelcomePopup.welcomeTitle')}${userFullName ? `, ${userFullName}` : '!'}`
  return (
    <RenderProbe id="WelcomePopup">
      <PopupContainer theme={theme} style={styles.backdrop} contentContainerStyle={styles.box}>
        <View style={styles.row} testID={testID}>
          <View style={styles.texts}>
            <FastText style={font700(theme.fontSize * 1.35, theme.textColor)}>{title}</FastText>
            <FastText style={[font600(theme.fontSize, theme.textColor), styles.body]}>
              {i18n.t('widget.WelcomePopup.welcomesYouExperience')}
            </FastText>
          </View>
          <View style={styles.buttons}>
            {tutorialAssetId ? (
              <ButtonTV
                theme={theme}
                title={i18n.t('widget.WelcomePopup.watchTutorial')}
                focusableId={focusableIds.watchTutorial}
                requestFocus={requestFocus}
                removeScreenHistoryOnPress
                onPress={onPlayPressed}
              />
            ) : null}
            <ButtonTV
              theme={theme}
              title={i18n.t('widget.WelcomePopup.close')}
              focusableId={focusableIds.close}
              requestFocus={!requestFocus}
              onPress={handleClose}
              testID={testIds.homeScreen.closePopup}
            />
          </View>
        </View>
      </PopupContainer>
    </RenderProbe>
  )
})

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end', backgroundColor: COLORS.transparent },
  // From side to side, or the rail behind it sticks out.
  box: {
    width: '100%',
    height: 'auto',
    paddingHorizontal: dip(100),
    paddingTop: dip(137),
    paddingBottom: dip(137),
    borderRadius: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%', gap: dip(60) },
  texts: { flexShrink: 1, gap: dip(14) },
  body: { opacity: 0.5 },
  buttons: { gap: dip(18) },
})
