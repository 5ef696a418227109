import { RevudaRuleType, type RevudaUserAssetRule } from '../../../service-client/types/rules'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import type { AssetFields } from '../assets/assetFields'
import { getUserRules } from '../assets/getUserRules'
import { MediaAsset } from './MediaAsset'

/** How the service's rule filter tells the guide's ids from the catalogue's. */
export enum RuleAssetType {
  program = 0,
  media = 1,
}

/** Something to watch, unlike a person, a logo or a link: it can have rules of the service, and a content provider. */
export class ContentAsset<Data extends AssetFields = AssetFields> extends MediaAsset<Data> {
  /** The key of its content provider. Only films, episodes and series have one. */
  readonly provider: string | undefined = undefined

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

  get providersRepository() {
    return stores.providersRepository
  }

  get isProviderAsset() {
    return Boolean(this.provider)
  }

  get providerLogo(): string | undefined {
    return this.providersRepository.providerAssetLogo(this.provider)
  }

  get providerSettings() {
    return this.provider ? this.providersRepository.providerSettings[this.provider] : undefined
  }

  get isDeviceAllowedDeepLink(): boolean {
    return this.providersRepository.isDeviceAllowedDeepLink(this.provider)
  }

  get isDeviceAllowedGoDirectlyToStore(): boolean {
    return this.providersRepository.isDeviceAllowedGoDirectlyToStore(this.provider)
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
