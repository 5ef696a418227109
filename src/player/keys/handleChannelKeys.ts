import { appStore, Linear, Program } from '@integration'
import type { RCUKeyEvent } from '@/focus/keys/createKeyService'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { Screens } from '@/navigation/Screens'
import { isInBlockedScreens } from '@/navigation/screenLists'
import { navigateToPlayerScreen } from '../navigateToPlayerScreen'
import { playerStore } from '../PlayerStore'

/** These can lie above the player, and there backspace deletes a character. */
const TYPING_SCREENS = [Screens.PurchasePinScreen, Screens.SearchScreen]

/** While a channel loads the store is empty, so a quick next key counts on from the channel that was asked for. */
export const getCurrentChannelId = (): number | undefined => {
  const { asset, pendingAsset, isLoading, currentLinearId } = playerStore
  if (isLoading && pendingAsset instanceof Linear) return pendingAsset.linearId
  return asset instanceof Linear || asset instanceof Program ? currentLinearId : undefined
}

const findTarget = (key: number, channels: readonly Linear[], currentId: number): Linear | undefined => {
  const index = channels.findIndex(channel => channel.linearId === currentId)
  if (key === rcuKeys.RCU_CHANNEL_UP_KEY) return channels[index + 1] ?? channels[0]
  if (key === rcuKeys.RCU_CHANNEL_DOWN_KEY) return channels[index - 1] ?? channels.at(-1)
  const { prevChannel } = playerStore
  return prevChannel === currentId ? undefined : channels.find(channel => channel.linearId === prevChannel)
}

/** Channel up, channel down, and backspace for the previous channel. */
export const handleChannelKeys = ({ key }: RCUKeyEvent): void => {
  if (key === rcuKeys.RCU_BACKSPACE_KEY && isInBlockedScreens(TYPING_SCREENS)) return
  const currentId = getCurrentChannelId()
  const asset = currentId ? findTarget(key, appStore.rootStore?.zapper?.tvChannels ?? [], currentId) : undefined
  if (asset) navigateToPlayerScreen({ asset, isZapping: true })
}
