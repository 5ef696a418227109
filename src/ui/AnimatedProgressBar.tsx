import { NavigationContext } from '@react-navigation/native'
import { startTransition, use, useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { clamp } from '@/utils/numbers'
import { ProgressBar } from './ProgressBar'

/** About one pixel of a card's bar. */
const STEP_PERCENT = 0.25
const SHORTEST_STEP_MS = 250

interface AnimatedProgressBarProps {
  /** In percent. */
  initialValue: number
  /** Milliseconds. Without a positive duration the bar stands still. */
  animationDuration: number
  /** Where the bar ends, in percent. */
  barWidth: number
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * Grows in small steps: a real animation would keep a box drawing frames for the length of a programme. On a covered
 * screen it rests, and catches up on return.
 */
export const AnimatedProgressBar = (props: AnimatedProgressBarProps) => {
  const { initialValue, animationDuration, barWidth, containerStyle } = props
  const start = clamp(initialValue || 0, 0, barWidth)
  const distance = barWidth - start
  const navigation = use(NavigationContext)
  const [growth, setGrowth] = useState(0)

  useEffect(() => {
    if (!(animationDuration > 0 && distance > 0)) return
    const startedAt = Date.now()
    const step = () => {
      if (navigation?.isFocused() === false) return
      const share = clamp((Date.now() - startedAt) / animationDuration, 0, 1)
      setGrowth(share * distance)
      if (share === 1) clearInterval(timer)
    }
    const stepMs = clamp((animationDuration * STEP_PERCENT) / distance, SHORTEST_STEP_MS, animationDuration)
    const timer = setInterval(step, stepMs)
    const stopListening = navigation?.addListener('focus', () => startTransition(step))
    return () => {
      clearInterval(timer)
      stopListening?.()
      setGrowth(0)
    }
  }, [animationDuration, distance, navigation])

  return <ProgressBar progress={Math.min(start + growth, barWidth)} style={containerStyle} />
}
