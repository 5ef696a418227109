import { isTV } from '@/platform/device'
import { getModalBackgroundStyle } from '@/ui/theme/shades'
import { PopupContainer } from '../popups/PopupContainer'
import { ErrorContentTV, fullScreenBox } from './ErrorContentTV'
import type { ErrorModalProps } from './ErrorModalProps'
import { ErrorPopupMobile } from './ErrorPopupMobile'
import { getErrorTheme } from './getErrorTheme'

export const ErrorModalTv = (props: ErrorModalProps) => {
  const theme = getErrorTheme()
  return (
    <PopupContainer
      isBlockingError
      theme={theme}
      contentContainerStyle={[fullScreenBox, { backgroundColor: theme.backgroundColor }]}
      onRequestClose={props.onBack}
    >
      <ErrorContentTV {...props} theme={theme} titleSize={60} messageSize={35} buttonsMargin={82} />
    </PopupContainer>
  )
}

export const ErrorModalMobile = (props: ErrorModalProps) => {
  const theme = getErrorTheme()
  return (
    <ErrorPopupMobile
      {...props}
      isBlockingError
      theme={theme}
      boxStyle={getModalBackgroundStyle(theme)}
      titleSize={28}
      messageSize={20}
      buttonsMargin={50}
    />
  )
}

/** An error that covers the whole application, the splash included. */
export const ErrorModalFrame = isTV ? ErrorModalTv : ErrorModalMobile
