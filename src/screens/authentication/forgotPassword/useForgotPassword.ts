/*
 * Holds the state of the reset form for the TV and mobile screens and sends the request. An
 * attempt passes the address check, then requestPasswordReset, and ends in a new screen on a TV or
 * in a flag elsewhere.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isTV } from '@/platform/device'
import { validateEmail } from '../validation'
import { requestPasswordReset } from './requestPasswordReset'

const goToInitialScreen = (): void => navigationServices.replace(Screens.InitialScreen)

export const useForgotPassword = () => {
  const [email, setEmail] = useState('')
  const [isPressed, setIsPressed] = useState(false)
  const [isBusy, setIsBusy] = useState(false)
  const [sentEmailMobile, setSentEmailMobile] = useState(false)
  const navigation = useNavigation()
  const isInputValid = validateEmail(email)

  const sendEmail = async () => {
    // Set before the check, so that a refused attempt makes the mobile form show its error.
    setIsPressed(true)
    if (!isInputValid || isBusy) return
    setIsBusy(true)
    const isSent = await requestPasswordReset(email)
    setIsBusy(false)
    // A failure has already been reported by requestPasswordReset. A viewer who has left during
    // the request isn't pulled to the confirmation.
    if (!isSent || !navigation.isFocused()) return
    if (isTV) navigationServices.navigate(Screens.SucceedScreen, { email })
    else setSentEmailMobile(true)
  }

  return { isPressed, isBusy, sendEmail, setEmail, isInputValid, email, sentEmailMobile, goToInitialScreen }
}
