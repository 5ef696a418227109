import { computed } from 'mobx'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { picture } from '@/picture/picture'
import { getMessage } from '@/picture/recover'
import { connectivityStore } from '@/stores/connectivityStore'
import { ErrorType } from './ErrorType'
import type { ErrorRecord } from './errorStore'

const message = computed(() => getMessage(picture.state, connectivityStore.isConnectedToNetwork))

const record = computed((): ErrorRecord | undefined => {
  if (!message.get()) return undefined
  if (message.get() === 'noConnection') return { type: ErrorType.PlayerNoConnectionError, disablePopup: true }
  navigationServices.observeScreen()
  if (picture.state.isTold && navigationServices.getCurrentScreen() !== Screens.PlayerScreen) return undefined
  // The player screen shows its errors itself; anywhere else a banner does.
  const disablePopup = navigationServices.isInHistory(Screens.PlayerScreen)
  if (message.get() === 'limit')
    return { type: ErrorType.PlayerConcurrencyError, disablePopup, popup: { icon: 'concurrency' } }
  const { code, isNotInPlan } = picture.state.failure ?? {}
  return {
    type: ErrorType.PlayerError,
    errorCode: code,
    errorTitle:
      (isNotInPlan && i18n.t('page.Error.Player.notInPlan.title')) || i18n.t('page.Error.Player.generic.title'),
    disablePopup,
  }
})

/** Observable: what the viewer is told in place of the picture. Nobody raises or clears it. */
export const getPlayerMessage = (): ErrorRecord | undefined => record.get()
