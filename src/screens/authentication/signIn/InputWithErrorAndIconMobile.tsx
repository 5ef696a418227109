import { type Ref, useState } from 'react'
import { Pressable, StyleSheet, type TextInput, type TextInputProps, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/icons'
import { TextInputMobile } from '@/ui/TextInput'
import { INPUT_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { FieldFrame } from '../mobile/FieldFrame'

const PROPS_BY_TYPE = {
  emailAddress: { keyboardType: 'email-address', autoComplete: 'email', returnKeyType: 'next' },
  password: { autoComplete: 'current-password', returnKeyType: 'go' },
} satisfies Record<string, TextInputProps>

interface InputWithErrorAndIconProps {
  ref?: Ref<TextInput> | undefined
  type: keyof typeof PROPS_BY_TYPE
  isValid: boolean
  theme: Theme
  value: string
  placeholderText: string | undefined
  iconName: IconName
  invalidText?: string | undefined
  onChange: (text: string) => void
  onBlur: () => void
  onSubmit: () => void
  editable?: boolean
}

export const InputWithErrorAndIconMobile = (props: InputWithErrorAndIconProps) => {
  const { type, isValid, theme } = props
  const isPassword = type === 'password'
  const [isPasswordShown, setIsPasswordShown] = useState(false)
  const [isPristine, setIsPristine] = useState(true)
  // Worked out only when the validity changes: the first letter typed isn't an error yet.
  const [verdict, setVerdict] = useState({ isValid, hasError: false })
  if (verdict.isValid !== isValid) setVerdict({ isValid, hasError: !isValid && !isPristine })

  return (
    <FieldFrame theme={theme} hasError={verdict.hasError} errorText={props.invalidText}>
      <View style={[styles.iconBox, { backgroundColor: theme.btnBackgroundColorUnfocused }]}>
        <Icon name={props.iconName} style={styles.icon} />
      </View>
      <TextInputMobile
        {...PROPS_BY_TYPE[type]}
        ref={props.ref}
        theme={theme}
        value={props.value}
        placeholder={props.placeholderText}
        textContentType={type}
        autoCapitalize="none"
        autoCorrect={false}
        editable={props.editable}
        secureTextEntry={isPassword && !isPasswordShown}
        onChangeText={text => {
          setIsPristine(false)
          props.onChange(text)
        }}
        onBlur={props.onBlur}
        onSubmitEditing={props.onSubmit}
        style={[styles.field, { fontSize: theme.fontSize * INPUT_SCALE }]}
        testID={`${type}Input`}
      />
      {isPassword && (
        <Pressable
          role="button"
          aria-label={i18n.t(isPasswordShown ? 'page.Login.hidePassword' : 'page.Login.showPassword')}
          onPress={() => setIsPasswordShown(!isPasswordShown)}
          style={[styles.iconBox, { backgroundColor: theme.btnBackgroundColorUnfocused }]}
          testID="showPassword"
        >
          <Icon name={isPasswordShown ? 'eyeOff' : 'eye'} style={styles.icon} />
        </Pressable>
      )}
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  iconBox: { width: 56, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20 },
  field: { minWidth: 0, borderRadius: 0, paddingStart: 0 },
})
