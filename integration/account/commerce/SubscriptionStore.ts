import { computed, observable, observableRef, runInAction } from 'mobx'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import type { ProviderData } from '../../foundation/dms/providers'
import type { Subscription } from './Subscription'
import { isBasePlan } from './subscriptionSets'

const toPortalLink = (portalUrl?: string) => {
  const id = stores.deviceStore.householdDevice?.externalId
  // After a restart only the stored pair of tokens is there.
  const token = stores.loginStore.accessToken || stores.loginStore.jwtToken?.jwt
  return portalUrl && id && token ? `${portalUrl}?id=${encodeURIComponent(id)}&token=${encodeURIComponent(token)}` : ''
}

/** The subscriptions section of the settings: a copy of the transaction store's lists, as of the last `init`. */
export class SubscriptionStore extends SubpageStore {
  static moduleName = 'SubscriptionStore'

  @observableRef accessor subscriptions: Subscription[] = []
  @observableRef accessor offers: Subscription[] = []
  @observableRef accessor heroes: Subscription[] = []
  @observableRef accessor additionPlans: Subscription[] = []
  @observableRef accessor additionalBasePlans: Subscription[] = []
  @observableRef accessor plans: Subscription[] = []
  /** The operator's portal; empty without a device id or token. It carries the token: never log it. */
  @observable accessor externalLink = ''
  @observableRef accessor providerSettings: Record<string, ProviderData> | undefined
  @observable accessor isReady = false

  constructor(...args: ConstructorParameters<typeof SubpageStore>) {
    super(...args)
    this.subtype = UIDAPresentationTypeEnum.subscription
    stores.transactionStore.subpageProperty = this.subpageProperty
  }

  /** What the household has on top of its base plan. */
  @computed get mySubscriptions() {
    return this.subscriptions.filter(({ data, isPurchased }) => isPurchased && !isBasePlan(data))
  }

  async init() {
    const { transactionStore, providersRepository } = stores
    await transactionStore.initSubscriptions()
    runInAction(() => {
      this.subscriptions = transactionStore.subscriptions
      this.offers = transactionStore.offers
      this.heroes = transactionStore.heroes
      this.additionPlans = transactionStore.additionPlans
      this.additionalBasePlans = transactionStore.additionalBasePlans
      this.plans = transactionStore.plans
      this.externalLink = toPortalLink(this.subpageProperty.externalPortalUrl)
      this.providerSettings = providersRepository.providerSettings
      this.isReady = true
    })
  }
}
