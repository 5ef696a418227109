import { Children, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dip } from '../../platform/device'

interface DTButtonListProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** One below the other. */
export const DTButtonList = ({ style, children }: DTButtonListProps) => (
  <View style={style}>
    {Children.toArray(children).map((child, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the children bring their own keys.
      <View key={index} style={index > 0 && styles.gap}>
        {child}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  gap: { marginTop: dip(20) },
})
