import { Linear } from '../../../integration'
import type { PlayerParams } from '../../platform/player/commands'
import { loadMedia as nativeLoadMedia } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'

export const loadMedia = (id: number | string, zs: string | undefined, params: PlayerParams): void => {
  nativeLoadMedia(id, zs ?? '', playerStore.asset instanceof Linear ? { ...params, isChannel: true } : params)
  if (playerStore.isMulticastAvailable) playerStore.startMulticastWatchdog()
}
