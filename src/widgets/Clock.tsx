import { observer } from 'mobx-react-lite'
import { useEffect, useReducer } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { getNow } from '../../integration'
import { formatDateTime } from '../localization/formatDateTime'
import { ONE_MINUTE_MILLISECONDS } from '../localization/time'
import { COLORS } from '../ui/colors'
import { FastText } from '../ui/FastText'
import { font600 } from '../ui/fonts'

/** Renders at each full minute. The shared minute ticker could leave a clock almost a minute behind. */
const useFullMinutes = (): void => {
  const [minutes, render] = useReducer((count: number) => count + 1, 0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each minute starts the wait for the next.
  useEffect(() => {
    const timer = setTimeout(render, ONE_MINUTE_MILLISECONDS - (getNow() % ONE_MINUTE_MILLISECONDS))
    return () => clearTimeout(timer)
  }, [minutes])
}

export const Clock = observer(({ style }: { style?: StyleProp<TextStyle> }) => {
  useFullMinutes()
  return <FastText style={[styles.time, style]}>{formatDateTime(getNow(), 'hoursMinutes')}</FastText>
})

const styles = StyleSheet.create({
  time: font600(39, COLORS.grayscale6),
})
