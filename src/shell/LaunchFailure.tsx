import { Pressable, StyleSheet, Text, View } from 'react-native'
import { restartProgram } from '../platform/restart/restart'
import { COLORS } from '../ui/colors'
import { messagesCritical } from '../widgets/errors/global/fallbackMessages'

/** Stands in for an application that fails to load, and so uses nothing of it. */
export const LaunchFailure = () => (
  <View style={styles.screen}>
    <Text style={styles.text}>{messagesCritical.description}</Text>
    <Pressable role="button" hasTVPreferredFocus onPress={() => void restartProgram()} style={styles.button}>
      <Text style={[styles.text, styles.label]}>{messagesCritical.tryAgain}</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: COLORS.splashBackground,
  },
  text: { color: COLORS.grayscale6, fontSize: 18, textAlign: 'center' },
  button: { paddingVertical: 12, paddingHorizontal: 24, borderRadius: 24, backgroundColor: COLORS.grayscale6 },
  label: { color: COLORS.grayscale1 },
})
