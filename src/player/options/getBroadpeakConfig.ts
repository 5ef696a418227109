import { appStore } from '@integration'
import { cacheService } from '@/platform/cacheService'

export const getBroadpeakConfig = () => ({
  ...(appStore.dms?.playerSettings.broadpeak ?? { analyticsAddress: '', broadpeakDomainNames: '*' }),
  uuid: cacheService.getItem('udid'),
})
