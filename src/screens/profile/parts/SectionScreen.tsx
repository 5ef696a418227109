import type { ReactNode } from 'react'
import { View } from 'react-native'
import { safeAreaBottom } from '@/platform/device'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'

/** The opaque ground of a section's screen on phones and tablets. */
export const SectionScreen = ({ theme, children }: { theme: Theme; children: ReactNode }) => (
  <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor, paddingBottom: safeAreaBottom }]}>
    {children}
  </View>
)
