import { getShownTime, Program } from '@integration'
import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native'
import { reaction, when } from 'mobx'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useServiceReturn } from '@/errors/useServiceReturn'
import { epgStore, selectShelfProgram } from '@/guide/EpgStore'
import { getEPGStore } from '@/guide/getEPGStore'
import type { RouteParamList } from '@/navigation/RouteParams'
import { useRouteParams } from '@/navigation/useRouteParams'
import { useLook } from '@/stores/useLook'

const RETRY_INTERVAL_MS = 10_000
/** While the viewer moves on, nothing is looked at. */
const REST_MS = 1000

/** Fills the first picture without delay, and keeps asking for what stays a placeholder. */
const keepLoading = () => {
  epgStore.preloadVisiblePlaceholders()
  const timer = setInterval(() => epgStore.preloadVisiblePlaceholders(), RETRY_INTERVAL_MS)
  const stop = reaction(
    () => [epgStore.currentProgram, epgStore.vordal?.lastUpdateTime],
    () => epgStore.registerPlaceholdersAgain(),
  )
  return () => {
    clearInterval(timer)
    stop()
  }
}

/** The operator may have corrected what the viewer comes to. */
const lookAtRest = () =>
  reaction(
    () => [epgStore.verticalOffset, epgStore.selectedTimeInMinutes],
    () => epgStore.lookAtPrograms(),
    { delay: REST_MS },
  )

const keepDaysCurrent = () => reaction(getShownTime, () => epgStore.refreshDays())

/** The card shows the first programme without its delay. */
const showFirstShelfProgram = () => when(() => epgStore.currentProgram instanceof Program, selectShelfProgram.flush)

/**
 * Runs the guide while its screen is in front; call it after `useEPG`. Returns false until the guide stands on its
 * channel, which is before the first paint: rendering earlier would draw the wrong rows first.
 */
export const useEPGFocus = (): boolean => {
  const isFocused = useIsFocused()
  const navigation = useNavigation<NavigationProp<RouteParamList, 'EPGScreen'>>()
  const { selectedChannelId, selectedProgramId } = useRouteParams<'EPGScreen'>() ?? {}
  const page = getEPGStore()
  const isReady = page?.isReadyTvChannel
  const [prepared, setPrepared] = useState<{ page: typeof page }>()
  const isPrepared = prepared !== undefined && prepared.page === page

  useLayoutEffect(() => {
    if (!isFocused) return
    epgStore.focus(selectedChannelId, selectedProgramId)
    setPrepared(previous => (previous && previous.page === page ? previous : { page }))
    // Used once, so that a return from details keeps the viewer's place. This effect then runs again.
    if (isReady && (selectedChannelId || selectedProgramId))
      navigation.setParams({ selectedChannelId: undefined, selectedProgramId: undefined })
    return () => epgStore.unfocus()
  }, [isFocused, page, isReady, selectedChannelId, selectedProgramId, navigation])

  const isRunning = isFocused && isPrepared && isReady
  useLayoutEffect(() => (isRunning ? showFirstShelfProgram() : undefined), [isRunning])
  useEffect(() => (isRunning ? keepLoading() : undefined), [isRunning])
  useEffect(() => (isRunning ? keepDaysCurrent() : undefined), [isRunning])
  useEffect(() => (isRunning ? lookAtRest() : undefined), [isRunning])
  useLook(() => epgStore.lookAtPrograms())
  useServiceReturn(() => isRunning && epgStore.preloadVisiblePlaceholders())
  return isPrepared
}
