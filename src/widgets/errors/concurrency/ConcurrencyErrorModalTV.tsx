import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { PopupContainer } from '../../popups/PopupContainer'
import { errorButtonIds } from '../errorButtonIds'
import { StreamingDevices } from './StreamingDevices'
import type { ConcurrencyModalProps } from './useConcurrencyErrorModal'

export const ConcurrencyErrorModalTV = ({ onPress, onClose, ...devices }: ConcurrencyModalProps) => {
  const theme = getRootTheme()
  return (
    <PopupContainer theme={theme} style={styles.backdrop} onRequestClose={onClose} testID="concurrencyModal">
      <View style={styles.texts}>
        <FastText style={[font600(theme.fontSize * 3, theme.textColor), styles.title]}>
          {i18n.t('page.Error.Player.concurrency.title')}
        </FastText>
        <StreamingDevices {...devices} theme={theme} />
      </View>
      <ButtonTV
        theme={theme}
        focusableId={errorButtonIds.back}
        requestFocus
        title={i18n.t('page.Error.Player.concurrency.button')}
        textStyle={font600(theme.fontSize * 2, theme.btnTextColor)}
        containerStyle={styles.button}
        style={styles.buttonPlace}
        onPress={onPress}
      />
    </PopupContainer>
  )
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.transparent },
  texts: { flex: 1, alignItems: 'center' },
  title: { textAlign: 'center', marginBottom: dip(25) },
  button: { height: dip(110) },
  buttonPlace: { marginBottom: dip(50) },
})
