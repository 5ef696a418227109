import { appStore } from '@integration'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import type { ChannelNumberAction } from '@/navigation/DigitalWizardParams'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { sessionStore } from '@/parental/sessionStore'
import { initZapperStore } from '@/widgets/Zapper/state/loadChannelsWithDebounce'
import { isEntryJustComplete } from './useDigitalWizardScreen'
import { useDigitKeys } from './useDigitKeys'

const NAVIGATION_KEY = 'DigitalWizardModal-key'

const isEntryBlocked = (): boolean =>
  isEntryJustComplete() ||
  sessionStore.pinCheckInProgress ||
  errorStore.hasError(ErrorType.PlayerError) ||
  errorStore.hasError(ErrorType.PlayerNoConnectionError)

/** A list that has only expired is being reloaded already, and another `init` would drop the zapper's selection. */
const getStoreWithoutChannels = () => {
  const zapper = appStore.rootStore?.zapper
  return zapper && !zapper.isReadyTvChannel && zapper.tvChannels.length === 0 ? zapper : undefined
}

/** Lets a digit key open the channel number entry over the calling screen, and keeps the channel list loaded for it. */
export const useHandleDigitalWizardOpen = (specialAction?: ChannelNumberAction): void => {
  useDigitKeys(({ key }) => {
    if (isEntryBlocked()) return
    const params = { key: { key }, ...(specialAction && { specialAction }) }
    navigationServices.navigate(Screens.DigitalWizardModal, params, NAVIGATION_KEY)
  })

  useEffect(() => reaction(getStoreWithoutChannels, store => store && initZapperStore(), { fireImmediately: true }), [])
}
