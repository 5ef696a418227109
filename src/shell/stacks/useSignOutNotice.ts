import { appStore } from '@integration'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { i18n } from '@/localization/i18n'

/** For somebody who may be looking away. */
const SHOWN_MS = 15_000

/** Tells a viewer whose session the service has ended why they are back at the start. */
export const useSignOutNotice = (): void =>
  useRunOnMount(() => {
    if (!appStore.loginStore.takeSessionEnd()) return
    errorStore.addError({
      type: ErrorType.ActionCanNotBeCompleted,
      errorTitle: i18n.t('customer.purchase.error.999001'),
      popup: { timeout: SHOWN_MS },
    })
  })
