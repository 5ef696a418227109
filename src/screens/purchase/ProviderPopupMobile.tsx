/*
 * Frames a provider modal with a close button and scrolling content. The close button and the
 * container's own close request both go one step back in the navigation.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { isTablet } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { PopupContainer } from '@/widgets/popups/PopupContainer'

interface ProviderPopupProps {
  theme: Theme
  /**
   * A share of the available height. The box grows with its content up to this limit, after which
   * the content scrolls.
   */
  maxHeight?: `${number}%`
  children: ReactNode
}

/** The frame of both provider modals on phones and tablets. */
export const ProviderPopupMobile = ({ theme, maxHeight = '90%', children }: ProviderPopupProps) => (
  <PopupContainer
    theme={theme}
    style={styles.backdrop}
    contentContainerStyle={[styles.box, { maxHeight }]}
    onRequestClose={navigationServices.goBack}
  >
    <CloseButton onPress={navigationServices.goBack} />
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
  </PopupContainer>
)

/**
 * The box sets its padding to zero and the content carries it instead, so the padding scrolls
 * along with the children.
 */
const styles = StyleSheet.create({
  backdrop: { paddingHorizontal: 15 },
  box: {
    width: isTablet ? 600 : '100%',
    height: 'auto',
    alignItems: 'stretch',
    paddingHorizontal: 0,
    paddingTop: 0,
    paddingBottom: 0,
    borderRadius: 8,
  },
  content: { paddingTop: 44, paddingBottom: 28, paddingHorizontal: 24 },
})
