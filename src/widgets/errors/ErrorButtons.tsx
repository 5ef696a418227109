import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { ErrorButton } from './ErrorButton'
import type { ErrorModalProps } from './ErrorModalProps'
import { errorButtonIds } from './errorButtonIds'

interface ErrorButtonsProps extends Pick<ErrorModalProps, 'showBackButton' | 'onBack' | 'buttons'> {
  marginTop: number
  /** Pressing the back button clears the screen's focus history. */
  clearsHistory?: boolean | undefined
}

/** The button row of the error modals. */
export const ErrorButtons = ({
  showBackButton = true,
  onBack,
  buttons,
  marginTop,
  clearsHistory,
}: ErrorButtonsProps) =>
  showBackButton || buttons ? (
    <View style={[styles.row, { marginTop: dip(marginTop) }]}>
      {showBackButton ? (
        <ErrorButton
          focusableId={errorButtonIds.back}
          requestFocus
          removeScreenHistoryOnPress={clearsHistory}
          title={i18n.t('widget.ExitPopup.backButton')}
          onPress={onBack}
        />
      ) : null}
      {buttons}
    </View>
  ) : null

export { ErrorButtons as ErrorButtonsMobile, ErrorButtons as ErrorButtonsTV }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
})
