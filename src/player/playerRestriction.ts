import { getNow, Linear } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { conditionAssetRestricted } from '@/parental/conditionAssetRestricted'
import type { ConditionResult } from '@/parental/runWithParentalCheck'
import { playerStore } from './PlayerStore'

export const isPlayerAssetRestricted = (): boolean => conditionAssetRestricted(playerStore.asset).checkRequired

/** What the channel shows by now has yet to be looked up: it may need the PIN, or no longer need it. */
export const isChannelProgramOver = (): boolean => {
  const { asset, currentProgramEndDate } = playerStore
  return asset instanceof Linear && currentProgramEndDate > 0 && getNow() >= currentProgramEndDate
}

/** With or without an overlay above it. */
export const isFullScreen = (): boolean =>
  playerStore.isPlayerScreenMounted || navigationServices.getCurrentScreen() === Screens.PlayerScreen

/** Asks for the PIN only in the full-screen player. */
export const conditionFullScreenAssetRestricted = (): ConditionResult =>
  isFullScreen() ? conditionAssetRestricted(playerStore.asset) : { checkRequired: false }
