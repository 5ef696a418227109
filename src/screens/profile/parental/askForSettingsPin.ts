import { navigationServices } from '@/navigation/navigationServices'
import { AccessSubType } from '@/parental/pinConstants'
import { runWithParentalCheck } from '@/parental/runWithParentalCheck'

/** Without data: this PIN opens the parental settings, and no content. */
export const askForSettingsPin = (onSuccess: () => void): void =>
  runWithParentalCheck({
    runOnCondition: () => ({ checkRequired: true }),
    subType: AccessSubType.Settings,
    onBackPressed: navigationServices.goBack,
    onParentalCheckEnd: onSuccess,
  })
