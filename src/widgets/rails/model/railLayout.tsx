import type { ComponentType } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { isTV } from '@/platform/device'
import { FastView } from '@/ui/port/FastView'
import type { FastViewProps } from '@/ui/port/FastViewProps'
import { PADDING_LEFT, SPACING_BETWEEN_RAILS } from './constants'

export interface RailLayout {
  layoutComponent: ComponentType<FastViewProps>
  styleHorizontalList?: { style: StyleProp<ViewStyle>; contentContainerStyle: StyleProp<ViewStyle> } | undefined
}

export const styles = StyleSheet.create({
  railListWrapper: { marginBottom: SPACING_BETWEEN_RAILS },
})

export const { railListWrapper } = styles

/** The wrapper of every rail container. */
export const RailLayoutComponent = ({ style, ...props }: FastViewProps) => (
  <FastView {...props} style={[railListWrapper, style]} />
)

/** Lets the cards scroll to the screen's edge, while the first one lines up with the title. */
export const edgeToEdgeList = StyleSheet.create({
  style: { marginLeft: -PADDING_LEFT },
  contentContainerStyle: { paddingHorizontal: PADDING_LEFT },
})

export const railLayout: RailLayout = {
  layoutComponent: RailLayoutComponent,
  styleHorizontalList: isTV ? undefined : edgeToEdgeList,
}
