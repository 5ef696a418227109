import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'
import { conditionAssetRestricted } from '../parental/conditionAssetRestricted'
import type { ConditionResult } from '../parental/runWithParentalCheck'
import { playerStore } from './PlayerStore'

export const isPlayerAssetRestricted = (): boolean => conditionAssetRestricted(playerStore.asset).checkRequired

/** Asks for the PIN only in the full-screen player, with or without an overlay above it. */
export const conditionFullScreenAssetRestricted = (): ConditionResult =>
  playerStore.isPlayerScreenMounted || navigationServices.getCurrentScreen() === Screens.PlayerScreen
    ? conditionAssetRestricted(playerStore.asset)
    : { checkRequired: false }
