import { appStore } from '@integration'

export const createAssetNavigationParams = <Asset, Position>(
  asset: Asset,
  startPosition: Position,
  condition: boolean,
) => (condition ? { asset, startPosition } : undefined)

/** The given channel as the zapper holds it, or else its first one. Nothing until the zapper has channels. */
export const createNextChannelParams = (channelId: number | string | undefined) => {
  const zapper = appStore.rootStore?.zapper
  if (!zapper?.isReadyTvChannel) return undefined
  const asset = zapper.tvChannels.find(channel => channel.linearId === channelId) ?? zapper.tvChannels[0]
  return asset && { asset, isZapping: true }
}
