import { LanguageKeyEnum } from '@integration'
import { useState } from 'react'
import { getLanguagesList } from '@/localization/i18n'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'
import { useLanguageChange } from './useLanguageChange'

interface LanguageChoice {
  type: LanguageKeyEnum
  close: () => void
  /** A new display language needs a restart, which the viewer confirms first. */
  confirmRestart: (code: string) => void
}

/** The languages of a kind with the current one first, and what choosing one does. */
export const useLanguageChoice = ({ type, close, confirmRestart }: LanguageChoice) => {
  // Read once: the new language moves to the top while its change is still running.
  const [languagesList] = useState(() => getLanguagesList(type))
  const changeLanguage = useLanguageChange()
  const isStillShown = useIsStillShown()

  const onPress = async (code: string | undefined, index: number): Promise<void> => {
    if (index === 0) close()
    else if (type === LanguageKeyEnum.display) confirmRestart(code ?? '')
    else if ((await changeLanguage(type, code)) && isStillShown()) close()
  }
  return { languagesList, onPress }
}
