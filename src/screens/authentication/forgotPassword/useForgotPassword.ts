import { useState } from 'react'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { isTV } from '../../../platform/device'
import { validateEmail } from '../validation'
import { requestPasswordReset } from './requestPasswordReset'

const goToInitialScreen = (): void => navigationServices.replace(Screens.InitialScreen)

export const useForgotPassword = () => {
  const [email, setEmail] = useState('')
  const [isPressed, setIsPressed] = useState(false)
  const [sentEmailMobile, setSentEmailMobile] = useState(false)
  const isInputValid = validateEmail(email)

  const sendEmail = () => {
    setIsPressed(true)
    if (!isInputValid) return
    void requestPasswordReset(email)
    if (isTV) navigationServices.navigate(Screens.SucceedScreen, { email })
    else setSentEmailMobile(true)
  }

  return { isPressed, sendEmail, setEmail, isInputValid, email, sentEmailMobile, goToInitialScreen }
}
