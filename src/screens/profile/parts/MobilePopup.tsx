import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { COLORS } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupCard } from '@/widgets/popups/PopupCard'

interface MobilePopupProps {
  theme: Theme
  children: ReactNode
}

/** A card with a cross that closes its route. */
export const MobilePopup = ({ theme, children }: MobilePopupProps) => (
  <PopupCard theme={theme} onClose={navigationServices.goBack}>
    <CloseButton onPress={navigationServices.goBack} color={COLORS.light70} />
    {/* With large text it is higher than a small phone. */}
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
  </PopupCard>
)

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 24, paddingTop: 44 },
})
