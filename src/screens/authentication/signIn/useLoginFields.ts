import { useCallback, useState } from 'react'
import { isTV } from '@/platform/device'
import { usePersistedString } from '@/platform/usePersistedString'
import { validateEmail, validatePassword } from '../validation'

/** On phones and tablets the full test waits until the field is left. */
const isValidWhileTyping = (email: string): boolean => (isTV ? validateEmail(email) : email !== '')

/** The two fields and their validity. `onEdited` runs when an earlier failure no longer applies to them. */
export const useLoginFields = (onEdited: () => void) => {
  const [email, persistEmail] = usePersistedString('SignInEmailPasswordScreenTV.email')
  const [password, storePassword] = useState('')
  const [isEmailValid, setIsEmailValid] = useState(() => isValidWhileTyping(email))

  const setEmail = useCallback(
    (text: string) => {
      persistEmail(text)
      if (!text) return
      setIsEmailValid(isValidWhileTyping(text))
      onEdited()
    },
    [persistEmail, onEdited],
  )

  const setPassword = useCallback(
    (text: string) => {
      storePassword(text)
      if (text) onEdited()
    },
    [onEdited],
  )

  return {
    email,
    password,
    isEmailValid,
    isPasswordValid: validatePassword(password),
    setEmail,
    setPassword,
    onEmailBlur: () => setIsEmailValid(validateEmail(email)),
    onPasswordBlur: onEdited,
  }
}
