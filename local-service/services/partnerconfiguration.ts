/*
 * Lists and replaces the partner's virtual asset entries, both on the same partner object, so an
 * update shows in the next list.
 */
import type { VirtualAssetInfo } from '../partner/Partner'
import { invalid } from '../partner/records'
import { forAdministrators } from '../server/ServiceActions'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'

/** Of all partner configurations, only that of the virtual assets exists here. */
export const partnerconfiguration = forAdministrators({
  list: ({ filter }: { filter?: { partnerConfigurationTypeEqual?: string } }, { partner: { virtualAssetInfos } }) => {
    const isFound = filter?.partnerConfigurationTypeEqual === 'ObjectVirtualAsset' && virtualAssetInfos.length > 0
    // The array is wrapped in another one, so three entries give one configuration object holding
    // three infos, not three objects.
    return wireList('RevudaPartnerConfigurationListResponse', isFound ? [virtualAssetInfos] : [], UNPAGED, infos =>
      wireObject('RevudaObjectVirtualAssetPartnerConfig', {
        objectVirtualAssets: infos.map(info => wireObject('RevudaObjectVirtualAssetInfo', info)),
      }),
    )
  },

  /** Replaces the whole list. */
  update: ({ configuration }: { configuration?: { objectVirtualAssets?: VirtualAssetInfo[] } }, { partner }) => {
    const infos = configuration?.objectVirtualAssets
    // This check comes before the assignment, so a refused update leaves the old entries. An empty
    // array passes, and list then returns no configuration.
    if (!Array.isArray(infos) || infos.some(info => !info?.type)) throw invalid('Each virtual asset entry needs a type')
    partner.virtualAssetInfos = infos
    return true
  },
})
