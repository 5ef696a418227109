import { appStore } from '@integration'
import { getCurrentEnvironmentParams } from '@/environment/environment'
import type { OttAnalyticsConfig } from '@/platform/player/commands'

type LoadSettings = Pick<OttAnalyticsConfig, 'epgId' | 'disableMediaMark' | 'disableMediaHit'>

export const getOttAnalyticsConfig = (settings: LoadSettings = {}): OttAnalyticsConfig => {
  const { epgId, disableMediaMark, disableMediaHit } = settings
  const { partnerId, endpoint } = getCurrentEnvironmentParams()
  return {
    partnerId,
    baseUrl: `${endpoint}/api_v3/`,
    zs: appStore.loginStore.zs,
    timerInterval: 30,
    experimentalLiveMediaHit: true,
    ...(epgId ? { epgId } : {}),
    ...(disableMediaMark !== undefined && { disableMediaMark }),
    ...(disableMediaHit !== undefined && { disableMediaHit }),
  }
}
