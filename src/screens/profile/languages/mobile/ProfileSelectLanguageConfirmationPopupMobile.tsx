/*
 * Asks for confirmation before the display language changes. The language code comes from the
 * route, and the button passes it to `changeLanguage`, with the popup blocked against further
 * presses meanwhile.
 */
import { LanguageKeyEnum } from '@integration'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { useRouteParams } from '@/navigation/useRouteParams'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Separator } from '@/ui/Separator'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { MobilePopup } from '../../parts/MobilePopup'
import { useLanguageChange } from '../useLanguageChange'

export const ProfileSelectLanguageConfirmationPopupMobile = () => {
  const { code } = useRouteParams<'ProfileSelectLanguageConfirmationPopupMobile'>()
  // Passing the function makes React call it for the first render alone, so the popup keeps one
  // theme while it is open.
  const [theme] = useState(getRootTheme)
  const [isBusy, setIsBusy] = useState(false)
  const changeLanguage = useLanguageChange()

  const restart = async () => {
    // Set before the wait, so that a second press can't start another change.
    setIsBusy(true)
    // The comparison is strict: a result of `false` enables the button for another try, while any
    // other result, `undefined` included, leaves it disabled.
    if ((await changeLanguage(LanguageKeyEnum.display, code)) === false) setIsBusy(false)
  }

  return (
    <MobilePopup theme={theme}>
      <FastText style={styles.title}>{i18n.t('page.Languages.display')}</FastText>
      <FastText style={styles.text}>{i18n.t('page.Languages.confirmSubTitle')}</FastText>
      <Separator marginVertical={20} />
      <ButtonMobile theme={theme} title={i18n.t('common.restart')} disabled={isBusy} onPress={restart} />
    </MobilePopup>
  )
}

const styles = StyleSheet.create({
  title: { ...font400(28, COLORS.grayscale6), textAlign: 'center', marginBottom: 20 },
  text: { ...font400(16, COLORS.grayscale6), textAlign: 'center' },
})
