import { useState } from 'react'
import type { DialogPopupParams } from '@/navigation/DialogPopupParams'
import { COLORS } from '@/ui/colors'
import { isDrovi } from '@/ui/theme/isDrovi'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { getModalBackgroundStyle, getModalContentViewStyles } from '@/ui/theme/shades'
import { closeDialog, propagateOrGoBack } from '../closeDialog'

export const useDialogPopup = (params: DialogPopupParams) => {
  // Never reset: the opener closes or replaces the dialog.
  const [isBusy, setIsBusy] = useState(false)
  const theme = getRootTheme()
  const buttonColor = isDrovi() ? theme.btnBackgroundColorUnfocused : COLORS.light20

  const enrichedButtons = params.buttons.map(button => ({
    buttonStyle: { backgroundColor: button.color ?? buttonColor },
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
