/*
 * Stacks its children and the description panel on a phone and sets them side by side elsewhere.
 * Without a description a phone leaves the panel out, while other devices keep an empty one, so
 * the row has both its parts.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip, isPhone } from '@/platform/device'
import { DevtoolsOptionDescription } from './DevtoolsOptionDescription'
import type { OptionDescription } from './descriptions'

interface MockDataLayoutProps {
  description?: OptionDescription | undefined
  children: ReactNode
}

/** Buttons with their description beside them, or below them on a phone. */
export const MockDataLayout = ({ description, children }: MockDataLayoutProps) => (
  <View style={isPhone ? styles.stack : styles.row}>
    <View>{children}</View>
    {description || !isPhone ? <DevtoolsOptionDescription {...description} /> : null}
  </View>
)

const styles = StyleSheet.create({
  stack: { gap: 40 },
  row: { flexDirection: 'row', gap: dip(100) },
})
