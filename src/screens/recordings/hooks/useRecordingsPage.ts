import { useState } from 'react'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { useRecordingsPageStore } from '../recordingsPage'
import { useRecordingStore } from './useRecordingStore'

/** What both variants of the screen need. */
export const useRecordingsPage = () => {
  const { link, pageStore } = useRecordingsPageStore()
  const [theme] = useState(getRootTheme)
  return { link, theme, ...useRecordingStore(pageStore) }
}
