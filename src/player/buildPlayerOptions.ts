import { appStore } from '../../integration'
import { getCurrentEnvironmentParams } from '../environment/environment'
import type { SetupOptions } from '../platform/player/commands'

/** TODO: languages, buffers, the bitrate cap and the plugins wait for the viewer's and the operator's settings. */
export const buildPlayerOptions = (): SetupOptions => ({
  autoplay: true,
  preload: true,
  zs: appStore.loginStore.zs,
  serverUrl: getCurrentEnvironmentParams().endpoint,
})
