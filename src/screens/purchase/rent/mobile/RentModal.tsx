/*
 * Frames the rent popups on phones and tablets with a scrolling card. With needsAnswer the
 * backdrop gets no close handler, which leaves the close button as the card's own way out. Buttons
 * in the content react to the first tap even while the keyboard is open.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { isTablet, useMobileScreenDimensions } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupCard } from '@/widgets/popups/PopupCard'

interface RentModalProps {
  theme: Theme
  /** A tap beside the card doesn't close it. */
  needsAnswer?: boolean
  children: ReactNode
}

/** Card and close button. The button lies above the content, so it works while a payment runs. */
export const RentModal = ({ theme, needsAnswer, children }: RentModalProps) => {
  const { width, height } = useMobileScreenDimensions()
  // Space on each side of the card: a tablet of 1024 by 768 gets 212, the same one upright gets
  // 84. Phones use 15 instead.
  const tabletPadding = width > height ? 212 : 84
  return (
    <PopupCard
      theme={theme}
      onClose={needsAnswer ? undefined : navigationServices.goBack}
      backdropStyle={{ paddingHorizontal: isTablet ? tabletPadding : 15 }}
      style={styles.card}
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      <CloseButton onPress={navigationServices.goBack} size={20} color={theme.textColor} />
    </PopupCard>
  )
}

const styles = StyleSheet.create({
  card: { maxWidth: undefined, overflow: 'hidden' },
  content: { paddingTop: 25, paddingBottom: 20, paddingHorizontal: 20 },
})
