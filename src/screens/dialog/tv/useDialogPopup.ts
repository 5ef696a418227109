import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { callbackManager } from '@/navigation/callbackManager'
import type { DialogPopupParams } from '@/navigation/DialogPopupParams'
import { Screens } from '@/navigation/Screens'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { font400, font600, font700 } from '@/ui/fonts'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { closeDialog } from '../closeDialog'

export const useDialogPopup = (params: DialogPopupParams) => {
  const { buttons } = params
  const [isLoading, setIsLoading] = useState(false)
  const isError = params.type === 'error'
  const focusedButton = buttons.find(button => button.requestFocus) ?? buttons[0]

  const enrichedButtons = buttons.map((button, index) => {
    const focusableId = { group: Screens.DialogPopup, id: button.id }
    const getNeighbour = (step: number) => ({
      ...focusableId,
      id: isLoading ? button.id : (buttons[index + step] ?? button).id,
    })
    return {
      focusableId,
      nextFocusLeft: getNeighbour(-1),
      nextFocusRight: getNeighbour(1),
      onPress: () => {
        if (isLoading) return
        if (button.isLoadingOnPress) setIsLoading(true)
        callbackManager.propagate(button.callbackId)
      },
      ...button,
      requestFocus: button === focusedButton,
    }
  })

  return {
    ...params,
    iconStyle: [styles.icon, params.iconStyle],
    titleStyle: [styles.title, isError && styles.errorTitle, params.titleStyle],
    bodyTextStyle: [styles.body, isError && styles.errorBody, params.bodyStyle],
    email: params.customValues?.email,
    emailStyle: styles.email,
    enrichedButtons,
    handleClose: closeDialog,
    popupContainerStyle: params.isBackgroundTransparent ? styles.transparent : undefined,
    theme: getRootTheme(),
    isLoading,
  }
}

const WHITE = COLORS.grayscale6

const styles = StyleSheet.create({
  icon: { width: dip(96), height: dip(96), marginBottom: dip(20) },
  title: { ...font700(60, WHITE), textAlign: 'center', marginBottom: dip(24) },
  errorTitle: font600(50, WHITE),
  body: { ...font600(50, WHITE), textAlign: 'center', marginHorizontal: dip(170) },
  errorBody: font400(35, WHITE),
  email: { ...font700(35, WHITE), marginTop: dip(12) },
  transparent: { backgroundColor: COLORS.transparent },
})
