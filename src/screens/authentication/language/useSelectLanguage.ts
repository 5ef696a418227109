import { LanguageKeyEnum } from '@integration'
import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { showFailure, useFailures } from '@/errors/useFailures'
import { changeLanguageByTypeAndCode } from '@/localization/changeLanguageByTypeAndCode'
import { getLanguagesList } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'

const isLanguageChangeError = (actionName: string) => actionName === 'LocalizationStore.setDisplayLanguage'

/** The display languages with the current one first, and the choice of one. */
export const useSelectLanguage = () => {
  const navigation = useNavigation()
  // Read once: the new language moves to the top while its change is still running.
  const [languages] = useState(() => getLanguagesList(LanguageKeyEnum.display))
  const isChanging = useRef(false)
  useFailures(isLanguageChangeError, showFailure)

  const selectLanguage = async (code = ''): Promise<void> => {
    if (isChanging.current) return
    isChanging.current = true
    try {
      await changeLanguageByTypeAndCode(LanguageKeyEnum.display, code)
      // The viewer may have left meanwhile.
      if (navigation.isFocused()) navigationServices.goBack()
    } catch {
      // The failure has been shown, and the list stays open for another try.
      isChanging.current = false
    }
  }

  return { languages, selectLanguage }
}
