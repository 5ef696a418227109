import { useState } from 'react'
import type { DialogPopupParams } from '../../../navigation/DialogPopupParams'
import { getRootTheme } from '../../../ui/theme/screenThemes'
import { getModalBackgroundStyle, getModalContentViewStyles } from '../../../ui/theme/shades'
import { closeDialog, propagateOrGoBack } from '../closeDialog'

export const useDialogPopup = (params: DialogPopupParams) => {
  // Never reset: the opener closes or replaces the dialog.
  const [isBusy, setIsBusy] = useState(false)
  const theme = getRootTheme()

  const enrichedButtons = params.buttons.map(button => ({
    buttonStyle: { backgroundColor: button.color ?? theme.btnBackgroundColorUnfocused },
    titleStyle: { color: button.titleColor ?? theme.btnTextColor },
    onPress: () => {
      setIsBusy(true)
      propagateOrGoBack(button.callbackId)
    },
    ...button,
  }))

  return {
    ...params,
    containerStyle: getModalBackgroundStyle(theme),
    contentContainerStyle: getModalContentViewStyles(theme),
    enrichedButtons,
    goBack: closeDialog,
    isBusy,
    theme,
  }
}
