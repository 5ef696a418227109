import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { navigationServices } from '../../../navigation/navigationServices'
import { safeAreaBottom } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { MOBILE_HEADER_HEIGHT } from '../../../ui/layout'
import { getModalBackgroundStyle, getModalContentViewStyles } from '../../../ui/theme/shades'
import type { Theme } from '../../../ui/theme/Theme'
import { CloseButton } from '../../../widgets/popups/CloseButton'

interface MobilePopupProps {
  theme: Theme
  children: ReactNode
}

/** A box below the header on a dimmed backdrop, with a cross that closes its route. */
export const MobilePopup = ({ theme, children }: MobilePopupProps) => (
  <View style={[styles.backdrop, getModalBackgroundStyle(theme)]}>
    <View style={[styles.box, getModalContentViewStyles(theme)]}>
      <CloseButton onPress={navigationServices.goBack} color={COLORS.light70} />
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    paddingTop: Math.max(100, MOBILE_HEADER_HEIGHT),
    paddingBottom: safeAreaBottom + 20,
    paddingHorizontal: 10,
  },
  box: { width: '100%', maxWidth: 600, flexShrink: 1, alignItems: 'center', padding: 24, paddingTop: 44 },
})
