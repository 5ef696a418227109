import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'

export const navigateToSignUpScreen = (): void => navigationServices.navigate(Screens.SignUpScreen)
export const navigateToForgotPassword = (): void => navigationServices.navigate(Screens.ForgotPasswordScreen)
export const navigateToChangeLanguagePopup = (): void => navigationServices.navigate(Screens.SelectLanguagePopup)
export const navigateToChangeLanguageScreen = (): void => navigationServices.navigate(Screens.SelectLanguageScreen)
