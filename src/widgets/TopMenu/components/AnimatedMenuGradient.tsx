import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { MovingView } from '@/ui/port/motion'
import { useTopMenuAnimation } from '../hooks/useTopMenuAnimation'
import type { TopMenuProps } from '../TopMenuProps'
import { MenuGradient } from './MenuGradient'

interface AnimatedMenuGradientProps extends Pick<TopMenuProps, 'isHidden' | 'withoutGradient'> {
  backgroundColor: string
  children: ReactNode
}

/** The bar's box and background. */
export const AnimatedMenuGradient = (props: AnimatedMenuGradientProps) => {
  const { backgroundColor, withoutGradient } = props
  return (
    <MovingView style={[styles.bar, useTopMenuAnimation(props.isHidden), withoutGradient && { backgroundColor }]}>
      {withoutGradient ? null : <MenuGradient color={backgroundColor} />}
      {props.children}
    </MovingView>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', width: '100%', zIndex: 10 },
})
