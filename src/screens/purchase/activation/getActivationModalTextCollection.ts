import { providerStore } from '@/details/providers/providerStore'
import { i18n } from '@/localization/i18n'

export const getActivationModalTextCollection = () => {
  const text = (field: string) => i18n.fromData(`modal.${providerStore.getProviderName()}Activation.${field}`) ?? ''
  return {
    inCaseOfAnyProblem: text('inCaseOfAnyProblem'),
    dontHaveAccount: text('dontHaveAccount'),
    clickHere: text('clickHere'),
    enterFollowingCode: text('enterFollowingCode'),
    withoutAccount: text('withoutAccount'),
    scanQR: text('scanQR'),
    goDirectlyTo: text('goDirectlyTo'),
    doYouHaveAccount: text('doYouHaveAccount'),
    openToStartWatching: text('openToStartWatching'),
    goToApp: text('goToApp'),
    dontShowAgain: text('dontShowAgain'),
    withAccount: text('withAccount'),
    nextStep: text('nextStep'),
    openApp: text('openApp'),
    skipThisStepNextTime: text('skipThisStepNextTime'),
    launchApp: text('launchApp'),
    skipScreenNextTime: text('skipScreenNextTime'),
  }
}
