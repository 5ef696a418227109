import { StyleSheet } from 'react-native'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { OfflineErrorWrapper } from '../OfflineErrorWrapper'
import type { OfflineErrorProps } from '../useOfflineScreen'

export const OfflineErrorMobile = ({ buttonTitle, onPress, restarting, ...card }: OfflineErrorProps) => (
  <OfflineErrorWrapper {...card}>
    <ButtonMobile
      testID="offlineRetry"
      theme={card.theme}
      title={buttonTitle}
      titleFontSize={17}
      containerStyle={styles.button}
      loading={restarting}
      onPress={onPress}
    />
  </OfflineErrorWrapper>
)

const styles = StyleSheet.create({
  button: { minWidth: 200, height: 48 },
})
