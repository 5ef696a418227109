import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'

interface CenteredScreenProps {
  /** Without a theme it has no background. */
  theme?: Theme
  children: ReactNode
}

export const CenteredScreen = ({ theme, children }: CenteredScreenProps) => (
  <View style={[styles.screen, { backgroundColor: theme?.backgroundColor }]}>{children}</View>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: dip(200),
    paddingVertical: dip(60),
  },
})
