/*
 * Picks the keys that the television search shows. The layout for the display language is
 * downloaded, checked and given variant keys, and whatever fails the check or comes too late is
 * replaced by the basic layout.
 */
import { LanguageKeyEnum } from '@integration'
import { useEffect, useState } from 'react'
import { getCurrentLanguages } from '@/localization/i18n'
import { sleep } from '@/localization/time'
import { logger } from '@/logging/logger'
import { isTV } from '@/platform/device'
import { fetchLayoutFile } from '@/widgets/keyboard/fetchLayoutFile'
import { BASIC_KEYBOARDS, type SearchKeyboards, withVariantKeys } from './keys'

const FALLBACK_LANGUAGE = 'English'
/** Then the viewer gets the basic keys, and keeps them: they mustn't change under the focus. */
const LONGEST_WAIT_MS = 4000

/**
 * `lower[0]` serves as label, typed text and focus id, so an empty list is refused.
 */
const isKey = (key: unknown) =>
  typeof key === 'object' && key !== null && 'lower' in key && Array.isArray(key.lower) && key.lower.length > 0

const isLayout = (file: unknown): file is SearchKeyboards =>
  typeof file === 'object' &&
  file !== null &&
  'search' in file &&
  Array.isArray(file.search) &&
  file.search.every(row => Array.isArray(row) && row.every(isKey))

const loadLayout = async (): Promise<SearchKeyboards> => {
  const name = getCurrentLanguages(LanguageKeyEnum.display)?.name
  if (!name) logger.log('Keyboard layout current languages name is undefined', { category: 'KEYBOARD' })
  // Logging the failure here lets the race settle at once instead of rejecting, and the check
  // below then falls back.
  const download = fetchLayoutFile('smart', name || FALLBACK_LANGUAGE).catch(logger.error)
  const file = await Promise.race([download, sleep(LONGEST_WAIT_MS)])
  return isLayout(file) ? { search: withVariantKeys(file.search) } : BASIC_KEYBOARDS
}

/** The television's layout for the display language. */
export const useKeyboard = () => {
  // Stays undefined until the layout is settled, and for good off television.
  const [keyboards, setKeyboards] = useState<SearchKeyboards>()
  useEffect(() => {
    if (isTV) void loadLayout().then(setKeyboards)
  }, [])
  return { keyboards }
}
