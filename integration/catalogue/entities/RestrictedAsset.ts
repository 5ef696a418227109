import { RevudaRuleType, type RevudaUserAssetRule } from '../../../service-client/types/rules'
import { firstValue } from '../../foundation/client/firstValue'
import type { AssetFields } from '../assets/assetFields'
import { getUserRules } from '../assets/getUserRules'
import { MediaAsset } from './MediaAsset'

/** How the service's rule filter tells the guide's ids from the catalogue's. */
export enum RuleAssetType {
  program = 0,
  media = 1,
}

/** An asset that rules of the service can keep from the viewer. */
export class RestrictedAsset<Data extends AssetFields = AssetFields> extends MediaAsset<Data> {
  /** Undefined until `setupRules` has answered. */
  get rules() {
    return this.read('rules')
  }

  set rules(rules) {
    this.write('rules', rules)
  }

  get isGeoBlocked() {
    return this.getRuleByType(RevudaRuleType.geo) !== undefined
  }

  get geoBlockingProperties(): { description?: string; name?: string } {
    const rule = this.getRuleByType(RevudaRuleType.geo)
    return rule ? { description: rule.description, name: rule.name } : {}
  }

  protected get ruleAssetType() {
    return RuleAssetType.media
  }

  getRuleByType(type: `${RevudaRuleType}`): RevudaUserAssetRule | undefined {
    return this.rules?.find(({ ruleType }) => ruleType === type)
  }

  async setupRules() {
    this.rules = (await firstValue(getUserRules(this.id, this.ruleAssetType))) ?? []
  }
}
