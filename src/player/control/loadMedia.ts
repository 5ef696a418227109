import { Linear } from '@integration'
import { picture } from '@/picture/picture'
import type { PlayerParams } from '@/platform/player/commands'
import { loadMedia as nativeLoadMedia } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'

export const loadMedia = (id: number | string, zs: string | undefined, params: PlayerParams): void => {
  nativeLoadMedia(id, zs ?? '', {
    ...params,
    ...(playerStore.asset instanceof Linear && { isChannel: true }),
    ...(picture.isFirstReload && { keepsAddress: true }),
  })
  if (playerStore.isMulticastAvailable) playerStore.startMulticastWatchdog()
}
