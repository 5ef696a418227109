import { LanguageKeyEnum } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { i18n } from '@/localization/i18n'
import { callbackManager } from '@/navigation/callbackManager'
import { DialogCallbackId } from '@/navigation/DialogCallbackId'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { font400, font600 } from '@/ui/fonts'
import { getRootTheme } from '@/ui/theme/screenThemes'
import type { Theme } from '@/ui/theme/Theme'
import { SelectLanguageDialogButtonIds, SelectLanguageDialogButtonKeys } from '../../dialogButtons'
import { getLanguageName, getProfileSelectLanguagePopupTitle } from '../languageKinds'
import { useLanguageChange } from '../useLanguageChange'
import { useLanguageChoice } from '../useLanguageChoice'

const getFocusableId = (index: number) => ({ group: FocusableGroups.languagePopupButtons, id: String(index) })

const onBackPressed = (): void => {
  removeFocusableScreenHistory(Screens.ProfileSelectLanguagePopup)
  navigationServices.goBack()
}

const closeRestartDialog = (): void => {
  if (navigationServices.getCurrentScreen() === Screens.DialogPopup) navigationServices.goBack()
}

const openRestartDialog = ({ fontSize, textColor }: Theme): void =>
  navigationServices.navigate(Screens.DialogPopup, {
    title: i18n.t('page.Languages.display'),
    body: i18n.t('page.Languages.confirmSubTitle'),
    isBackgroundTransparent: true,
    titleStyle: font600(fontSize * 2, textColor),
    bodyStyle: font400(fontSize * 1.35, textColor),
    buttons: [
      {
        id: SelectLanguageDialogButtonIds.BACK,
        title: i18n.t(SelectLanguageDialogButtonKeys.BACK),
        callbackId: DialogCallbackId.goBack,
        requestFocus: true,
      },
      {
        id: SelectLanguageDialogButtonIds.RESTART,
        title: i18n.t(SelectLanguageDialogButtonKeys.RESTART),
        callbackId: DialogCallbackId.restart,
        isLoadingOnPress: true,
      },
    ],
  })

export const useProfileSelectLanguagePopup = ({ type }: { type: LanguageKeyEnum }) => {
  const theme = getRootTheme()
  const changeLanguage = useLanguageChange()
  const isInConfirmModal = !useIsFocused()
  const focusedIndex = useRef(0)

  const confirmRestart = (code: string) => {
    const restart = async () => {
      if ((await changeLanguage(LanguageKeyEnum.display, code)) === false) closeRestartDialog()
    }
    callbackManager.subscribe([
      { id: DialogCallbackId.goBack, cb: closeRestartDialog },
      { id: DialogCallbackId.restart, cb: restart },
    ])
    openRestartDialog(theme)
  }
  const { languagesList, onPress } = useLanguageChoice({ type, close: onBackPressed, confirmRestart })

  useEffect(
    () => () => {
      callbackManager.unsubscribe([DialogCallbackId.goBack, DialogCallbackId.restart])
      // Closing the popup can focus another of its entries, which would be remembered again.
      removeFocusableScreenHistory(Screens.ProfileSelectLanguagePopup)
    },
    [],
  )

  const onFocus = (index: number) => {
    focusedIndex.current = index
  }
  const enrichedLanguagesList = languagesList.map((language, index) => ({
    title: getLanguageName(language),
    focusableId: getFocusableId(index),
    requestFocus: !isInConfirmModal && index === focusedIndex.current,
    nextFocusUp: getFocusableId(Math.max(index - 1, 0)),
    nextFocusDown: getFocusableId(Math.min(index + 1, languagesList.length - 1)),
    onPress: () => onPress(language.code, index),
    onFocus: () => onFocus(index),
  }))
  return {
    theme,
    popupTitle: getProfileSelectLanguagePopupTitle(type),
    languagesList,
    enrichedLanguagesList,
    getFocusableId,
    isInConfirmModal,
    focusedIndex,
    onPress,
    onFocus,
    onBackPressed,
    containerStyle: styles.box,
    focusedStyle: [styles.focused, { backgroundColor: theme.btnBackgroundColor }],
  }
}

const styles = StyleSheet.create({
  box: { paddingTop: dip(100), paddingLeft: dip(63), paddingRight: dip(100) },
  focused: { borderRadius: dip(4) },
})
