import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { isTV } from '@/platform/device'
import { addAlpha } from '@/ui/colors'
import { styleHelpers } from '@/ui/styleHelpers'
import type { Theme } from '@/ui/theme/Theme'

/** Fills the screen behind an error. On phones and tablets the picture shows through. */
export const ErrorWrapper = ({ theme: { backgroundColor }, children }: PropsWithChildren<{ theme: Theme }>) => (
  <View style={[styleHelpers.flexOne, { backgroundColor: isTV ? backgroundColor : addAlpha(backgroundColor, 0.85) }]}>
    {children}
  </View>
)
