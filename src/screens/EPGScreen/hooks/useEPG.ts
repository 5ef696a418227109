import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { epgStore } from '@/guide/EpgStore'
import { getEPGStore } from '@/guide/getEPGStore'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { useBackButton } from '@/platform/back/useBackButton'
import { useAppStateChange } from '@/stores/useAppStateChange'
import { getEPGTheme } from '@/ui/theme/screenThemes'
import { handleBackKey, keyHandlers, whenEnabled } from './keyHandlers'
import { useRecordKey } from './programActions'

const FIRST_PREPARED_ROWS = 10

const useKeys = (): void => {
  const isFocused = useIsFocused()
  // biome-ignore lint/correctness/useHookAtTopLevel: the table is constant, and so is the order of the hooks.
  for (const [key, handler] of keyHandlers) useFocusHandleRCU(key, handler)
  const record = useRecordKey()
  const handleRecordKey = useMemo(() => whenEnabled(record), [record])
  useFocusHandleRCU(rcuKeys.RCU_RECORD, handleRecordKey)
  useBackButton(handleBackKey, [isFocused], { skip: !isFocused })
}

/** Sets the guide up and binds its keys. Call it in an observer. */
export const useEPG = () => {
  const page = getEPGStore()
  const isReady = page?.isReadyTvChannel

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store takes the page itself.
  useLayoutEffect(() => {
    epgStore.storeCreate()
    epgStore.loadEPGData()
  }, [page])

  // Channels that come late reset the page store, also under an open guide.
  const isReset = page?.expectsChannels && !page.currentFilter
  useEffect(() => {
    if (isReset) epgStore.loadEPGData()
  }, [isReset])

  useEffect(() => {
    if (isReady) epgStore.prepareChannels(0, FIRST_PREPARED_ROWS - 1)
  }, [isReady])

  useRunOnMount(() => () => epgStore.unfocus())

  useKeys()
  // An iPhone's control centre, too, ends in "active", without any time in the background.
  const wasInBackground = useRef(false)
  useAppStateChange({
    onActive: () => {
      if (!wasInBackground.current) return
      wasInBackground.current = false
      // Again, because hours may have passed since the reset in the background.
      epgStore.resetValues()
      epgStore.focus()
    },
    onBackground: () => {
      wasInBackground.current = true
      epgStore.unfocus()
      epgStore.resetValues()
    },
  })

  return { theme: epgStore.theme ?? getEPGTheme(), isLoading: epgStore.isLoading }
}
