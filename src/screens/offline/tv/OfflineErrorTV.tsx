import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { ButtonV2, type ButtonV2Props } from '@/ui/buttons/ButtonV2'
import { OfflineErrorWrapper } from '../OfflineErrorWrapper'
import type { OfflineErrorProps } from '../useOfflineScreen'

type OfflineErrorTVProps = OfflineErrorProps &
  Pick<ButtonV2Props, 'onFocus' | 'requestFocus' | 'focusableId' | 'nextFocusUp' | 'nextFocusDown'>

export const OfflineErrorTV = (props: OfflineErrorTVProps) => {
  const { title, description, errorCodeText, buttonTitle, restarting, ...button } = props
  return (
    <OfflineErrorWrapper title={title} description={description} errorCodeText={errorCodeText} theme={button.theme}>
      <ButtonV2
        {...button}
        testID="offlineRetry"
        title={buttonTitle}
        loading={restarting}
        nextFocusLeft={button.focusableId}
        nextFocusRight={button.focusableId}
        containerStyle={styles.button}
      />
    </OfflineErrorWrapper>
  )
}

const styles = StyleSheet.create({
  button: { minWidth: dip(300) },
})
