import { appStore, UIDAPresentationTypeEnum } from '@integration'
import { useState } from 'react'
import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { profilePageLink } from '@/pages/getPageStores'
import { picture } from '@/picture/picture'
import { useBackButton } from '@/platform/back/useBackButton'
import { isTV } from '@/platform/device'
import { playRequests } from '@/player/control/playRequests'
import { restorePlayback } from '@/player/control/reloadPlayerWithExistingAsset'

export interface ConcurrencyModalProps {
  /** Opens the management of the household's devices. */
  onPress: () => void
  onClose: () => void
  deviceNames: string
  deviceCount: number
  concurrencyLimit: number
}

/** Plays what the limit has refused, once the viewer is back from the devices. */
const playOnReturn = () => {
  const isSamePlayback = playRequests.watch()
  const stopListening = navigationServices.onScreenChange(screen => {
    const isBack = screen === Screens.PlayerScreen
    if (!isBack && navigationServices.isInHistory(Screens.PlayerScreen)) return
    stopListening?.()
    if (isBack && isSamePlayback()) restorePlayback(false)
  })
}

const onPress = () => {
  picture.send({ type: 'told' })
  playOnReturn()
  if (!isTV) return navigationServices.navigate(Screens.DevicesManagement)
  removeFocusableScreenHistory(Screens.PlayerScreen)
  navigationServices.navigate(Screens.ProfileScreen, {
    link: profilePageLink,
    section: UIDAPresentationTypeEnum.devices,
  })
}

const onClose = navigationServices.goBack

export const useConcurrencyErrorModal = (): ConcurrencyModalProps & { isLoading: boolean } => {
  const { concurrencyStore } = appStore
  const [isLoading, setIsLoading] = useState(true)

  useRunOnMount(() => {
    const loads = [concurrencyStore.getConcurrencyDetails(), concurrencyStore.getConcurrencyLimitations()]
    void Promise.allSettled(loads).then(() => setIsLoading(false))
  })

  // Back also works while there is nothing to show.
  useBackButton(() => {
    onClose()
    return true
  })

  const devices = concurrencyStore.streamingDevices ?? []
  return {
    onPress,
    onClose,
    isLoading,
    deviceNames: devices.map(({ deviceBrandName, name }) => deviceBrandName || name).join(', '),
    deviceCount: devices.length,
    concurrencyLimit: concurrencyStore.household?.concurrentLimit ?? 0,
  }
}
