import { useState } from 'react'
import { getPageStoreData } from '../../../navigation/getPageStoreData'
import { useRouteParams } from '../../../navigation/useRouteParams'
import { getRootTheme } from '../../../ui/theme/screenThemes'
import { useRecordingStore } from './useRecordingStore'

/** What both variants of the screen need. */
export const useRecordingsPage = () => {
  const { link } = useRouteParams<'RecordingsScreen'>()
  const page = getPageStoreData(link)
  const [theme] = useState(getRootTheme)
  return { link, theme, ...useRecordingStore(page.type === 'npvr' ? page.store : undefined) }
}
