import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { conditionAssetRestricted } from '@/parental/conditionAssetRestricted'
import type { ConditionResult } from '@/parental/runWithParentalCheck'
import { playerStore } from './PlayerStore'

export const isPlayerAssetRestricted = (): boolean => conditionAssetRestricted(playerStore.asset).checkRequired

/** With or without an overlay above it. */
export const isFullScreen = (): boolean =>
  playerStore.isPlayerScreenMounted || navigationServices.getCurrentScreen() === Screens.PlayerScreen

/** Asks for the PIN only in the full-screen player. */
export const conditionFullScreenAssetRestricted = (): ConditionResult =>
  isFullScreen() ? conditionAssetRestricted(playerStore.asset) : { checkRequired: false }
