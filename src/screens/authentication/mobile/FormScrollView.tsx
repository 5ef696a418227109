import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { isIOS } from '@/platform/device'
import { keptKeyboard } from '@/platform/keptKeyboard'
import { styleHelpers } from '@/ui/styleHelpers'
import { MOBILE_SIDE_MARGIN } from '../textStyles'

const KEYBOARD_OFFSET = 50

/** A form's body, which stays above the system keyboard. */
export const FormScrollView = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    behavior={isIOS ? 'padding' : 'height'}
    keyboardVerticalOffset={KEYBOARD_OFFSET}
    style={styleHelpers.flexOne}
  >
    <ScrollView keyboardShouldPersistTaps="handled">
      <View {...keptKeyboard} style={styles.content}>
        {children}
      </View>
    </ScrollView>
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  content: { marginHorizontal: MOBILE_SIDE_MARGIN, paddingVertical: 32, gap: 16 },
})
