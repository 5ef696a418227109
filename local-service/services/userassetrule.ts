/*
 * Tells which rules block an asset, judging by its geo-block rule and its Adult meta.
 */
import type { ServiceActions } from '../server/ServiceActions'
import { wireList, wireObject } from '../server/wireObject'
import type { WireObject } from '../wire'

interface RuleFilter {
  assetIdEqual?: number
}

export const userassetrule: ServiceActions = {
  /** The rules that block an asset. For geo-blocking, the demo's viewers count as being abroad. */
  list: ({ filter = {} }: { filter?: RuleFilter }, { catalogue }) => {
    const id = Number(filter.assetIdEqual)
    // Ids that aren't among the assets are looked up as programmes. An unknown id gives an empty
    // list, not an error.
    const asset = catalogue.assets.get(id) ?? catalogue.programme(id)
    // Both rules can apply at once; the geo rule then comes first.
    const rules = [
      ...(asset?.geoBlockRuleId
        ? [{ ruleType: 'geo', name: 'Abroad', description: 'This can only be watched at home.' }]
        : []),
      ...(isSet(asset?.metas.Adult)
        ? [{ ruleType: 'parental', name: 'Adults', description: 'This is for adults.' }]
        : []),
    ]
    return wireList('RevudaUserAssetRuleListResponse', rules, undefined, rule =>
      wireObject('RevudaUserAssetRule', rule),
    )
  },
}

/**
 * The flag counts as set if it is the boolean true or the string "1".
 */
const isSet = (meta: WireObject | undefined) => meta?.value === true || meta?.value === '1'
