import { stores } from '../../container'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import type { ProviderData } from '../../foundation/dms/providers'
import type { PlainMetas } from '../../foundation/metadata/plainMetadata'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'

/** The one provider whose accounts are activated with a code from the user's dynamic data. */
const HBO = 'hbo'
const HBO_TITLE = 'HBO Max'

/** What is read of a subscription: its package's tag that names the providers it covers. */
interface CoveringSubscription {
  assetPackage?: { data: { tags: Record<string, string | string[] | undefined> } }
}

const lowerCase = (value: unknown) => String(value ?? '').toLowerCase()

/** Partner services whose titles are in the catalogue but play in the partner's own application. */
export class ProvidersRepository {
  static moduleName = 'ProvidersRepository'

  /** Names of the providers that a purchased subscription covers. */
  purchasedProviders: string[] = []
  /** This list and the next hold `metaValue`s, which operators set to the provider's name. */
  availableProviders: string[] = []
  unPurchasedProviders: string[] = []

  constructor() {
    this.addViewerFields()
  }

  /** The configuration's own map, with the activation code of whoever is signed in now. */
  get providerSettings(): Record<string, ProviderData> {
    this.addViewerFields()
    return this.configured
  }

  /** Hides the titles of providers that are neither purchased nor enabled. */
  get searchWsql() {
    return this.unPurchasedProviders.reduce((wsql, name) => {
      const settings = this.configured[name]
      return !settings || settings.enabled ? wsql : addWsql(wsql, `(and ${settings.metaKey} != '${quote(name)}')`)
    }, '')
  }

  /** The name of the provider that an asset with these metas belongs to. */
  calculateAssetProviders(metas: PlainMetas = {}) {
    return Object.entries(this.configured).find(
      ([, { metaKey, metaValue }]) => metaKey && metaValue && lowerCase(metas[metaKey]) === lowerCase(metaValue),
    )?.[0]
  }

  /** The logo for a grid page that has a provider's name or title in its own name. */
  providerGridLogo(pageName?: string) {
    const isNamed = (text?: string) => text && lowerCase(pageName).includes(lowerCase(text))
    const found = Object.entries(this.configured).find(([name, { title }]) => isNamed(name) || isNamed(title))
    return this.providerAssetLogo(found?.[0])
  }

  providerAssetLogo(provider?: string) {
    const settings = this.findSettings(provider)
    return settings?.enabled ? settings.providerImageUrl : undefined
  }

  /** Appends to the list. Prepaid customers are offered no provider. */
  calculateAvailableProviders() {
    const customerType = stores.userStore.getFromDynamicData(DynamicDataTypeEnum.customerType)
    if (customerType === String(stores.dmsStore.dms?.prePaidUserId)) return
    for (const { enabled, metaValue } of Object.values(this.configured))
      if (enabled && metaValue) this.availableProviders.push(metaValue)
  }

  /** Appends to the lists. */
  calculatePurchasedProviders(subscriptions: readonly CoveringSubscription[]) {
    for (const [name, { metaValue }] of Object.entries(this.configured)) {
      if (subscriptions.some(({ assetPackage }) => assetPackage?.data.tags.ExternalPackageProviderName?.includes(name)))
        this.purchasedProviders.push(name)
      else if (metaValue) this.unPurchasedProviders.push(metaValue)
    }
  }

  isDeviceAllowedDeepLink(provider?: string) {
    return this.isBrandAllowed(this.findSettings(provider)?.devicesNotAllowedDeepLinkBrandIds)
  }

  isDeviceAllowedGoDirectlyToStore(provider?: string) {
    return this.isBrandAllowed(this.findSettings(provider)?.devicesNotAllowedGoDirectlyToStoreBrandIds)
  }

  isAssetPlayOnExternalApp({ metas, mediaFiles }: { metas?: PlainMetas; mediaFiles?: readonly unknown[] }) {
    return Boolean(metas?.Deeplink && metas.DeeplinkURN) && !mediaFiles?.length
  }

  resetRepository() {
    this.purchasedProviders = []
    this.availableProviders = []
    this.unPurchasedProviders = []
  }

  /** Call after the user store has been reset: that is what removes the activation code. */
  forgetHousehold() {
    this.resetRepository()
    this.addViewerFields()
  }

  private get configured(): Record<string, ProviderData> {
    return stores.dmsStore.dms?.providers ?? {}
  }

  private findSettings(provider?: string) {
    return provider ? this.configured[provider] : undefined
  }

  private addViewerFields() {
    for (const [name, settings] of Object.entries(this.configured)) {
      if (name === HBO) {
        settings.code = stores.userStore.getFromDynamicData(DynamicDataTypeEnum.hboGoCode)
        settings.title ??= HBO_TITLE
      }
      settings.fullActivationUrl = settings.activationUrl + (settings.code ?? '')
      settings.isConfigured = name !== HBO || Boolean(settings.code && settings.activationUrl)
    }
  }

  /** `deniedBrands` is a comma-separated list of ids. Without a list no device is allowed. */
  private isBrandAllowed(deniedBrands?: string) {
    if (!deniedBrands) return false
    const brand = String(stores.appParamsStore.currentDevice.brandId)
    return !deniedBrands.split(',').some(id => id.trim() === brand)
  }
}
