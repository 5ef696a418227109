import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { navigationServices } from '../../../../navigation/navigationServices'
import { isTablet, useMobileScreenDimensions } from '../../../../platform/device'
import { MOBILE_HEADER_HEIGHT } from '../../../../ui/layout'
import { getModalBackgroundStyle, getModalContentViewStyles } from '../../../../ui/theme/shades'
import type { Theme } from '../../../../ui/theme/Theme'
import { CloseButton } from '../../../../widgets/popups/CloseButton'

interface RentModalProps {
  theme: Theme
  children: ReactNode
}

/** Backdrop, box and close button. The button lies above the content, so it works while a payment runs. */
export const RentModal = ({ theme, children }: RentModalProps) => {
  const { width, height } = useMobileScreenDimensions()
  const tabletPadding = width > height ? 212 : 84
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.backdrop, getModalBackgroundStyle(theme), { paddingHorizontal: isTablet ? tabletPadding : 15 }]}
    >
      <View style={styles.headerSpace} />
      <View style={[styles.box, getModalContentViewStyles(theme)]}>
        <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        <CloseButton onPress={navigationServices.goBack} size={20} color={theme.textColor} />
      </View>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  // A tablet gives this space up when the keyboard leaves too little room.
  headerSpace: { height: MOBILE_HEADER_HEIGHT, flexShrink: isTablet ? 1000 : 0 },
  box: { flexShrink: 1, borderRadius: 8, overflow: 'hidden' },
  content: { paddingTop: 25, paddingBottom: 20, paddingHorizontal: 20 },
})
