import { InitiatedBy, LanguageKeyEnum } from '@integration'
import { useRef } from 'react'
import { showFailure } from '@/errors/useFailures'
import { changeLanguageByTypeAndCode } from '@/localization/changeLanguageByTypeAndCode'
import { restartApp } from '@/platform/restart/restartApp'

/**
 * Changes a language, one change at a time, and restarts for the display language. Resolves with false when the
 * change has failed, and with undefined when it was ignored.
 */
export const useLanguageChange = () => {
  const isChanging = useRef(false)

  return async (type: LanguageKeyEnum, code = ''): Promise<boolean | undefined> => {
    if (isChanging.current) return undefined
    isChanging.current = true
    try {
      await changeLanguageByTypeAndCode(type, code)
    } catch {
      isChanging.current = false
      showFailure()
      return false
    }
    if (type === LanguageKeyEnum.display) restartApp(InitiatedBy.Device)
    return true
  }
}
