import { useRunOnMount } from '@/hooks/useRunOnMount'
import { isTV } from '@/platform/device'
import { setArrowForwarding } from '@/platform/nativeModules/arrowForwarding'
import { PopupContainerNoModal } from '../popups/PopupContainerNoModal'
import { ErrorContentTV, fullScreenBox } from './ErrorContentTV'
import type { ErrorModalProps } from './ErrorModalProps'
import { ErrorPopupMobile } from './ErrorPopupMobile'
import { getErrorTheme } from './getErrorTheme'

export const ErrorModalTV = (props: ErrorModalProps) => {
  const theme = getErrorTheme()
  // The screen may have taken the arrows for itself, and the buttons need them.
  useRunOnMount(() => {
    setArrowForwarding('horizontal', false)
    setArrowForwarding('vertical', false)
  })
  return (
    <PopupContainerNoModal theme={theme} contentContainerStyle={fullScreenBox}>
      <ErrorContentTV
        {...props}
        theme={theme}
        titleSize={theme.fontSize * 2}
        messageSize={theme.fontSize * 1.5}
        buttonsMargin={180}
        clearsHistory
      />
    </PopupContainerNoModal>
  )
}

export const ErrorModalMobile = (props: ErrorModalProps) => {
  const theme = getErrorTheme()
  return (
    <ErrorPopupMobile
      {...props}
      theme={theme}
      titleSize={theme.fontSize * 1.5}
      messageSize={theme.fontSize}
      buttonsMargin={30}
    />
  )
}

/** An error that takes the place of a screen's content. On television it leaves Back to the screen. */
export const ErrorModal = isTV ? ErrorModalTV : ErrorModalMobile
