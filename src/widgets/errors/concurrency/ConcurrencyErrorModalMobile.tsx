import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { isTablet } from '@/platform/device'
import { ButtonMobile } from '@/ui/buttons/ButtonMobile'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400, font600 } from '@/ui/fonts'
import { generateShadowBox } from '@/ui/generateShadowBox'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { getLegibleColor } from '@/ui/theme/shades'
import { CloseButton } from '../../popups/CloseButton'
import { PopupContainer } from '../../popups/PopupContainer'
import { StreamingDevices } from './StreamingDevices'
import type { ConcurrencyModalProps } from './useConcurrencyErrorModal'

export const ConcurrencyErrorModalMobile = ({ onPress, onClose, ...devices }: ConcurrencyModalProps) => {
  const [isVisible, setIsVisible] = useState(true)
  const theme = getRootTheme()
  const manageDevices = () => {
    setIsVisible(false)
    onPress()
  }
  if (!isVisible) return null
  return (
    <PopupContainer
      theme={theme}
      style={styles.backdrop}
      contentContainerStyle={[styles.box, { backgroundColor: theme.backgroundColor }]}
      onRequestClose={onClose}
      testID="concurrencyModal"
    >
      <CloseButton onPress={onClose} />
      <View style={styles.texts}>
        <FastText style={[font400(theme.fontSize * 1.4, theme.textColor), styles.title]}>
          {i18n.t('page.Error.Player.concurrency.title')}
        </FastText>
        <StreamingDevices {...devices} theme={theme} />
      </View>
      <ButtonMobile
        theme={theme}
        title={i18n.t('page.Error.Player.concurrency.button')}
        textStyle={font600(theme.fontSize, getLegibleColor(theme.textColor, theme.selectedColor))}
        containerStyle={[styles.button, theme.selectedColor ? { backgroundColor: theme.selectedColor } : null]}
        style={styles.buttonPlace}
        onPress={manageDevices}
      />
    </PopupContainer>
  )
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: COLORS.transparent },
  box: {
    alignItems: 'stretch',
    height: 'auto',
    paddingHorizontal: 0,
    paddingTop: 0,
    paddingBottom: 0,
    width: isTablet ? 600 : '90%',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.light20,
    ...generateShadowBox(
      { elevation: 10, shadowColor: COLORS.dark80 },
      { shadowColor: COLORS.grayscale1, shadowOffset: { width: 0, height: 2 }, shadowRadius: 10, shadowOpacity: 0.8 },
    ),
  },
  texts: {
    alignItems: 'center',
    paddingTop: 42,
    paddingBottom: 30,
    paddingHorizontal: isTablet ? 90 : 15,
    borderBottomWidth: 1,
    borderColor: COLORS.light20,
  },
  title: { textAlign: 'center', marginBottom: 20 },
  button: { height: 44 },
  buttonPlace: { marginHorizontal: 15, marginVertical: 20 },
})
