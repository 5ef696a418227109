import { appStore, type Entity, Program } from '@integration'
import { action } from 'mobx'
import { performanceAnalytics } from '@/analytics/performanceAnalytics'
import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { picture } from '@/picture/picture'
import { runState } from '@/stores/runState'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { startLoadingMeasurement } from './loadingPhases'
import type { PlayerScreenParams } from './PlayerScreenParams'
import { playerStore } from './PlayerStore'

export interface PlayerScreenRequest extends PlayerScreenParams {
  asset?: Entity
  /** Asked for by a channel key or by digits. */
  isZapping?: boolean
  onBeforeNavigate?: () => void
}

export const isNewAssetById = (asset: Entity | undefined, playingId: number | undefined, externalId?: string) => {
  const recordingId = asset instanceof Program && asset.isRecorded ? asset.record?.data.id : undefined
  return (recordingId || asset?.id) !== playingId || Boolean(externalId)
}

/** Opens the full-screen player. The screen itself then starts the playback. */
export const navigateToPlayerScreen = action(
  ({ asset, isZapping, onBeforeNavigate, ...params }: PlayerScreenRequest): void => {
    const isZappingOffHome = isZapping && runState.currentPageLink !== runState.homePageLink
    const isNew = isNewAssetById(asset, playerStore.currentlyPlayingId, params.externalId)
    if (isNew) {
      stopAndHidePlayer()
      picture.send({ type: 'changes' })
      // Of what played before, other buttons may have been left.
      removeFocusableScreenHistory(Screens.PlayerScreen)
    }
    startLoadingMeasurement()
    if (isNew) performanceAnalytics.emitEvent({ type: 'playbackStart', stage: 'start' })
    onBeforeNavigate?.()
    if (isZappingOffHome) appStore.playoutStoreV2.openByDigitWizard()
    playerStore.pendingAsset = asset
    // A second player above the first would share its keys with it: play/pause would do both at once.
    const isBelow =
      navigationServices.getCurrentScreen() !== Screens.PlayerScreen &&
      navigationServices.isInHistory(Screens.PlayerScreen)
    if (params.replace && !isBelow) navigationServices.replace(Screens.PlayerScreen, params)
    else navigationServices.navigate(Screens.PlayerScreen, params)
  },
)
