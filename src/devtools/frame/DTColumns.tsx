import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip, isPhone } from '@/platform/device'
import { styleHelpers } from '@/ui/styleHelpers'

interface Children {
  children: ReactNode
}

/** Equal columns side by side. A phone has room for one, and shows them one below the other. */
export const DTColumns = ({ children }: Children) => <View style={isPhone ? styles.stack : styles.row}>{children}</View>

export const DTColumn = ({ children }: Children) => <View style={!isPhone && styleHelpers.flexOne}>{children}</View>

const styles = StyleSheet.create({
  stack: { gap: 40 },
  row: { flexDirection: 'row', gap: dip(40) },
})
