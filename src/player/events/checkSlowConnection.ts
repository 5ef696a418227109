import { appStore } from '@integration'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { i18n } from '@/localization/i18n'
import { logger } from '@/logging/logger'
import { playerStore } from '../PlayerStore'

let timer: ReturnType<typeof setTimeout> | undefined

const showSlowConnection = (): void => {
  logger.log('Slow connection showing error', { category: 'PLAYER' })
  if (errorStore.hasError(ErrorType.PlayerSlowConnection)) return
  errorStore.addError({
    type: ErrorType.PlayerSlowConnection,
    errorTitle: i18n.t('page.Error.Player.slowConnection.title'),
    popup: { timeout: null, icon: 'slowConnection', removeWhenUserSwitchesScreen: true },
  })
}

/** The connection counts as slow when the player stays at its lowest rendition for the operator's sampling period. */
export const checkSlowConnection = (videoBitrate: number): void => {
  clearTimeout(timer)
  const { lowestBitrate, videoTracks } = playerStore
  if (lowestBitrate === null || videoTracks.length < 2 || videoBitrate > lowestBitrate) {
    errorStore.clearErrors(ErrorType.PlayerSlowConnection)
    return
  }
  const periodSeconds = appStore.dms?.slowConnectionSamplingPeriod
  if (typeof periodSeconds !== 'number' || periodSeconds <= 0) return
  logger.log('Slow connection detected, starting timeout', { category: 'PLAYER' })
  timer = setTimeout(showSlowConnection, periodSeconds * 1000)
}
