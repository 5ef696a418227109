import { appStore, Linear, Program } from '@integration'
import type { RCUKeyEvent } from '@/focus/keys/createKeyService'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { Screens } from '@/navigation/Screens'
import { isInBlockedScreens } from '@/navigation/screenLists'
import { navigateToPlayerScreen } from '../navigateToPlayerScreen'
import { playerStore } from '../PlayerStore'

/** These can lie above the player, and there backspace deletes a character. */
const TYPING_SCREENS = [Screens.PurchasePinScreen, Screens.SearchScreen, Screens.DigitalWizardModal]

/** While a channel loads the store is empty, so a quick next key counts on from the channel that was asked for. */
export const getCurrentChannelId = (): number | undefined => {
  const { asset, pendingAsset, isLoading, currentLinearId } = playerStore
  if (isLoading && pendingAsset instanceof Linear) return pendingAsset.linearId
  return asset instanceof Linear || asset instanceof Program ? currentLinearId : undefined
}

/** A channel whose plan has ended is no longer listed. From there the keys go on to the numbers around its own. */
const findNeighbours = (channels: readonly Linear[], currentId: number) => {
  const index = channels.findIndex(channel => channel.linearId === currentId)
  if (index >= 0) return { next: channels[index + 1], previous: channels[index - 1] }
  const { channelNumber = 0 } = playerStore.metas
  return {
    next: channels.find(channel => channel.channelNumber > channelNumber),
    previous: channels.findLast(channel => channel.channelNumber < channelNumber),
  }
}

const findTarget = (key: number, channels: readonly Linear[], currentId: number): Linear | undefined => {
  const { next, previous } = findNeighbours(channels, currentId)
  if (key === rcuKeys.RCU_CHANNEL_UP_KEY) return next ?? channels[0]
  if (key === rcuKeys.RCU_CHANNEL_DOWN_KEY) return previous ?? channels.at(-1)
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
