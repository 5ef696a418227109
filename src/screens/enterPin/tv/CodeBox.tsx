import { useCallback, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { useForgetInStandby } from '@/parental/pin/useForgetInStandby'
import { PIN_LENGTH } from '@/parental/pinConstants'
import { dip } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { CodeInput } from './CodeInput'
import { NumbersKeyboard } from './NumbersKeyboard'

interface CodeBoxProps {
  theme: Theme
  /** The code is cleared whenever this changes. */
  resetCodeTrigger: number
  /** Keys are ignored. The keypad keeps the focus. */
  disabled?: boolean
  onCodeChange: (code: number[]) => void
  onCodeComplete: (code: number[]) => void
}

export const CodeBox = (props: CodeBoxProps) => {
  const { theme, resetCodeTrigger } = props
  const latest = useLatest(props)
  const [code, showCode] = useState<number[]>([])
  // Keys can come faster than renders.
  const typed = useRef(code)

  const setCode = useCallback((next: number[]) => {
    typed.current = next
    showCode(next)
  }, [])

  useLayoutEffect(() => {
    if (resetCodeTrigger) setCode([])
  }, [resetCodeTrigger, setCode])
  useForgetInStandby(useCallback(() => setCode([]), [setCode]))

  const onNumberPress = useCallback(
    (digit: number) => {
      const next = [...typed.current, digit]
      if (next.length > PIN_LENGTH || latest.current.disabled) return
      setCode(next)
      if (next.length === PIN_LENGTH) latest.current.onCodeComplete(next)
      else latest.current.onCodeChange(next)
    },
    [latest, setCode],
  )

  const onDelete = useCallback(() => {
    if (latest.current.disabled) return
    latest.current.onCodeChange(typed.current)
    setCode(typed.current.slice(0, -1))
  }, [latest, setCode])

  return (
    <View style={styles.box}>
      <CodeInput code={code} />
      <NumbersKeyboard theme={theme} onNumberPress={onNumberPress} onDelete={onDelete} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: dip(670), alignSelf: 'center', gap: dip(48), marginTop: dip(12) },
})
