import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { onOkKey } from '@/platform/okKey'
import { COLORS } from '@/ui/colors'

/** The press that led here, or its second half, isn't meant for this screen. */
const DEAF_MS = 500

interface RestartScreenProps {
  text: string
  button: string
  /** Called once, for OK on any remote control and for a tap. */
  onRestart: () => void
  testID?: string
  /** Below the button. */
  children?: ReactNode
}

/** Stands in for an application that can't draw itself: keep it free of its focus, theme, texts and stores. */
export const RestartScreen = ({ text, button, onRestart, testID, children }: RestartScreenProps) => {
  const [shownAt] = useState(() => performance.now())
  const { width, height } = useWindowDimensions()
  // Legible from a sofa, too.
  const font = { fontSize: Math.max(18, Math.min(width, height) / 28) }
  const [isRestarting, setIsRestarting] = useState(false)
  // One press of OK arrives as a key and as a press of the focused button.
  const isPressed = useRef(false)
  const press = () => {
    if (isPressed.current || performance.now() - shownAt < DEAF_MS) return
    isPressed.current = true
    setIsRestarting(true)
    onRestart()
  }
  const latestPress = useLatest(press)
  useEffect(() => onOkKey(() => latestPress.current()), [latestPress])

  return (
    <View style={styles.screen} testID={testID}>
      <Text style={[styles.text, font]}>{text}</Text>
      <Pressable role="button" hasTVPreferredFocus onPress={press} style={styles.button} testID="restartButton">
        {isRestarting ? (
          <ActivityIndicator color={COLORS.grayscale1} />
        ) : (
          <Text style={[styles.text, font, styles.label]}>{button}</Text>
        )}
      </Pressable>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: COLORS.splashBackground,
  },
  text: { color: COLORS.grayscale6, textAlign: 'center' },
  button: {
    minWidth: 140,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: COLORS.grayscale6,
  },
  label: { color: COLORS.grayscale1 },
})
