import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { TextInput } from '@/ui/TextInput'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { keepEnd } from '@/utils/keepEnd'
import { QwertyKeyboard } from '@/widgets/keyboard/QwertyKeyboard'
import type { QwertyKeyboardProps } from '@/widgets/keyboard/QwertyKeyboardProps'
import { getTVTextStyles } from '../textStyles'

/** About as many as the field shows. It is read-only, so it doesn't scroll. */
const MAX_SHOWN_CHARACTERS = 32

interface KeyboardFormProps extends QwertyKeyboardProps {
  title: string | undefined
  subtitle: string | undefined
  placeholder: string | undefined
  /** Shown in the field in place of the value. */
  displayedText?: string | undefined
  /** Shown above the field. */
  enteredEmail?: string | undefined
  testID: string
}

/** A screen that asks for one text with the on-screen keyboard. */
export const KeyboardForm = (props: KeyboardFormProps) => {
  const { title, subtitle, placeholder, displayedText, enteredEmail, testID, ...keyboard } = props
  const theme = getRootTheme()
  const texts = getTVTextStyles(theme)
  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]} testID={testID}>
      <FastText style={texts.title}>{title}</FastText>
      <FastText style={[texts.text, styles.subtitle]}>{subtitle}</FastText>
      <View style={styles.row}>
        <QwertyKeyboard {...keyboard} navigationPrevKeyStyle={styles.prevKey} navigationNextKeyStyle={styles.nextKey} />
        <View style={styles.fields}>
          {enteredEmail ? (
            <FastText style={[texts.text, styles.email]} numberOfLines={1} testID="signInEnteredEmail">
              {enteredEmail}
            </FastText>
          ) : null}
          <TextInput
            theme={theme}
            value={keepEnd(displayedText ?? keyboard.value, MAX_SHOWN_CHARACTERS)}
            placeholder={placeholder}
            editable={false}
            focusable={false}
            style={styles.field}
            testID="signInTextInput"
          />
          {keyboard.disabled && <ActivityIndicator color={COLORS.grayscale6} size="large" style={styles.busy} />}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: dip(100), paddingHorizontal: dip(200) },
  subtitle: { marginTop: dip(15), marginBottom: dip(70) },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  prevKey: { borderRadius: dip(4), marginRight: dip(56) },
  nextKey: { borderRadius: dip(4) },
  fields: { width: dip(750), marginLeft: dip(65) },
  email: { marginBottom: dip(38) },
  field: { fontSize: dip(35), paddingHorizontal: dip(32), pointerEvents: 'none' },
  busy: { marginTop: dip(48) },
})
