import { action, computed, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import { mediaTypeNumber } from '../../catalogue/assets/mediaTypeNumber'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { createPackageEntity } from '../../catalogue/entities/Package'
import { stores } from '../../container'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import { MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { PurchaseStates, UNKNOWN_PURCHASE_FAILURE } from '../household/paymentRouter'
import { activePinStore } from '../pins/activePinStore'
import { loadViewerData } from '../session/viewerData'
import { Checkout, logInsteadOfFailing, type PurchaseResult, reloadChannelEntitlements } from './Checkout'
import {
  cancelSubscriptions,
  type EntitledSubscription,
  getPaymentMethodList,
  getSubscriptionEntitlements,
  getSubscriptionsData,
  isTypePurchased,
} from './householdSubscriptions'
import { followOrder } from './orders'
import { addProviderPlanToSubscriptions, toProviderPackage } from './providerPlan'
import {
  type PurchaseOrder,
  type RentalOrder,
  type SubscriptionOrder,
  toPpvPurchase,
  toSubscriptionPurchase,
} from './purchaseOrders'
import { createSubscriptionEntity, type Subscription } from './Subscription'
import { basePlansOfCollection, loadOffers, offersOfCollection, type SubscriptionOffer } from './subscriptionOffers'
import { amountOf, isBasePlan } from './subscriptionSets'

/** The type of customer who pays by card. */
const CARD_CUSTOMER_TYPE = '1'
const DEFAULT_FF_CHECK_INTERVAL_S = 600
/** A sign-out removes all keys that begin like this one. */
const ADULT_KEY = 'purchase_adult'

const SIGNED_OUT: PurchaseResult = { state: PurchaseStates.error, code: UNKNOWN_PURCHASE_FAILURE }

const toEntity = ({ subscription, assetPackage, purchaseInfo }: SubscriptionOffer) =>
  createSubscriptionEntity(subscription, createPackageEntity(assetPackage), purchaseInfo)

/** What the household has subscribed to and is offered, and its purchases. */
export class TransactionStore {
  static moduleName = 'TransactionStore'

  /** The entitled subscriptions that have a package. */
  @observableRef accessor subscriptions: Subscription[] = []
  @observableRef accessor offers: Subscription[] = []
  /** At most one: the offer that is shown large. */
  @observableRef accessor heroes: Subscription[] = []
  /** Base plans that the household can change to. */
  @observableRef accessor additionalBasePlans: Subscription[] = []
  /** One plan for each available partner provider. */
  @observableRef accessor additionPlans: Subscription[] = []
  /** Ids of all entitled subscriptions. */
  @observableRef accessor subscriptionIds: string[] = []
  /** What `isAdultEntitled` was when the service last told the subscriptions, perhaps before this start. */
  wasAdultEntitled = false
  @observable accessor subscriptionsReady = false
  /** This flag and the next two depend on the device's brand. */
  @observable accessor isPurchaseAllowed = true
  @observable accessor isSubscriptionPurchaseAllowed = true
  @observable accessor isPpvPurchaseAllowed = true
  /** The last digits of the card that purchases are paid with. */
  @observable accessor lastDigits: string | undefined = ''

  subscriptionsList: EntitledSubscription[] = []
  paymentMethodId?: number
  /** When the add-ons were last loaded, in milliseconds since 1970. */
  lastInitSubscriptionTime?: number
  /** Names the collections of offers. `SubscriptionStore` sets it. */
  subpageProperty?: CategoryNode['subpageProperty']

  /** Stands for the last load of the offers: a start needs none, only the subscriptions' own screens do. */
  #startedAt = 0
  readonly #household = new LatestCall()
  readonly #subscriptionLoads = new RequestOrder()
  readonly #offerLoads = new RequestOrder()
  readonly #cardLoads = new RequestOrder()
  readonly #checkout = new Checkout(async order => {
    // Whose card was declined has another one a minute later.
    await loadViewerData('card')
    return 'ppv' in order ? this.getTransactionPpvInfo(order) : this.getTransactionSubscriptionInfo(order)
  })

  get subscriptionsRepository() {
    return stores.subscriptionsRepository
  }

  get providersRepository() {
    return stores.providersRepository
  }

  /** The purchased base plans. */
  @computed get plans() {
    return this.subscriptions.filter(({ data, isPurchased }) => isPurchased && isBasePlan(data))
  }

  @computed get isAdultEntitled() {
    return isTypePurchased(this.subscriptionIds, stores.dmsStore.dms?.subscriptionIds.adults)
  }

  /** May fast forward on channels that block it. */
  @computed get isUserEntitledToFF() {
    return isTypePurchased(this.subscriptionIds, stores.dmsStore.dms?.subscriptionIds.fastForward)
  }

  async init() {
    this.checkAllowingOnPurchase()
    this.#startedAt = getNow()
    this.wasAdultEntitled = (await getCacheValue<boolean>(ADULT_KEY, false)) ?? false
    // The viewer can watch without them, also while the billing service is down.
    await loadViewerData('subscriptions')
    const pinStore = activePinStore()
    if (!pinStore.isInitiated) pinStore.init()
  }

  /** Loads everything that the subscription screens show. */
  @action
  @errorHandling({ type: ErrorPriority.high })
  async initSubscriptions() {
    if (stores.loginStore.isAnonymous) return
    const isSameHousehold = this.#household.watch()
    this.subscriptionsReady = false
    await this.loadMainSubscriptions()
    if (isSameHousehold()) await this.loadSubscriptions()
    if (!isSameHousehold()) return
    runInAction(() => {
      this.resetStore()
      this.providersRepository.calculatePurchasedProviders(this.subscriptions)
      this.providersRepository.calculateAvailableProviders()
      this.addAdditionPlans()
      this.subscriptionsReady = true
    })
  }

  async checkFFSubscriptions() {
    const intervalS = stores.dmsStore.dms?.minFFEntitlementCheckIntervalSec ?? DEFAULT_FF_CHECK_INTERVAL_S
    if (getNow() - (this.lastInitSubscriptionTime ?? this.#startedAt) <= intervalS * 1000) return
    // Also after a failure, and without add-ons: the next channel change must not ask again.
    this.lastInitSubscriptionTime = getNow()
    await this.loadSubscriptions()
  }

  loadSets(): Promise<void> {
    return this.subscriptionsRepository.loadSubscriptionSets()
  }

  /** Loads what the household has: its card and its subscriptions. */
  async loadMainSubscriptions() {
    if (stores.loginStore.isAnonymous) return
    const isSameHousehold = this.#household.watch()
    const isCurrent = this.#subscriptionLoads.begin()
    const loadRights = async () => {
      const entitlements = (await getSubscriptionEntitlements()) ?? []
      const subscriptionIds = entitlements.flatMap(({ productId }) => productId ?? [])
      // What the household may watch doesn't depend on the other lists, which may fail.
      if (isSameHousehold() && isCurrent()) this.setSubscriptionIds(subscriptionIds)
      const purchased = { purchaseStatus: RevudaPurchaseStatus.subscriptionPurchased }
      if (isSameHousehold())
        await Promise.all(subscriptionIds.map(subscriptionId => followOrder({ subscriptionId }, purchased)))
      return { entitlements, subscriptionIds }
    }
    // Nobody waits for it here: each order reads it anew.
    void loadViewerData('card')
    const [{ entitlements, subscriptionIds }] = await Promise.all([loadRights(), this.loadSets()])
    if (!isSameHousehold()) return

    const assetType = mediaTypeNumber(MediaType.Package)
    const list = await getSubscriptionsData({ assetType, subscriptionIds, entitlements })
    if (!isCurrent()) return
    runInAction(() => {
      this.subscriptionsList = list
      this.subscriptions = list.flatMap(({ asset, ...entry }) =>
        asset ? toEntity({ ...entry, assetPackage: asset }) : [],
      )
    })
  }

  /** Loads what the household is offered. */
  async loadSubscriptions() {
    const { morePlanCollection, filterLowerSubscription } = assertPresence(stores.dmsStore.dms).temporaryParams
    const isCurrent = this.#offerLoads.begin()
    const { addonCollectionId, notApplicableCollectionId, heroCollectionId } = this.subpageProperty ?? {}
    const baseIds = this.subscriptionsList.flatMap(({ subscription }) =>
      isBasePlan(subscription) ? Number(subscription.id) : [],
    )
    const customerType = stores.userStore.getFromDynamicData(DynamicDataTypeEnum.customerType)
    const [addons, others, heroes, basePlans] = await loadOffers([
      this.offersOf(addonCollectionId, baseIds),
      this.offersOf(notApplicableCollectionId, []),
      this.offersOf(heroCollectionId, baseIds),
      morePlanCollection ? basePlansOfCollection(Number(morePlanCollection), customerType) : undefined,
    ])
    if (!isCurrent()) return
    runInAction(() => {
      if (addons) this.lastInitSubscriptionTime = getNow()
      const offered = (addons ?? []).map(toEntity).filter(({ isPurchased }) => !isPurchased)
      this.offers = [...offered, ...(others ?? []).map(toEntity)]
      if (heroes) this.heroes = heroes.slice(0, 1).map(toEntity)
      const lowestAmount = filterLowerSubscription ? amountOf(this.plans[0]?.data) : 0
      if (basePlans)
        this.additionalBasePlans = basePlans
          .filter(({ subscription }) => amountOf(subscription) >= lowestAmount)
          .map(toEntity)
    })
  }

  /** Answers "ENTER_PIN" wherever the household asks for the PIN; go on with `transactionPurchase` then. */
  @action
  @errorHandling()
  async purchaseSubscription(order: SubscriptionOrder): Promise<PurchaseResult> {
    if (!(await this.beginPurchase())) return SIGNED_OUT
    const [result] = await Promise.all([this.transactionPurchase(order), reloadChannelEntitlements()])
    return result
  }

  async transactionPurchase(order: SubscriptionOrder): Promise<PurchaseResult> {
    const result = await this.transaction(order)
    if (result.state === PurchaseStates.ok)
      await logInsteadOfFailing(async () => {
        await this.loadMainSubscriptions()
        await this.loadSubscriptions()
      })
    return result
  }

  /** Cancels the renewal. The lists stay as they are: the subscription runs to the end of its period. */
  @action
  @errorHandling()
  async cancelSubscription(subscriptionId?: number | string): Promise<PurchaseResult> {
    try {
      await cancelSubscriptions(assertPresence(subscriptionId))
    } catch (error) {
      return { state: PurchaseStates.error, message: error instanceof Error ? error.message : undefined }
    }
    await logInsteadOfFailing(() => stores.appStore.resetWidgets())
    return { state: PurchaseStates.ok }
  }

  /** Answers "ENTER_PIN" wherever the household asks for the PIN; go on with `transactionRent` then. */
  @action
  @errorHandling({ isToldByScreen: true })
  async purchaseRent(order: RentalOrder): Promise<PurchaseResult> {
    return (await this.beginPurchase()) ? this.transactionRent(order) : SIGNED_OUT
  }

  @action
  @errorHandling({ isToldByScreen: true })
  async transactionRent(order: RentalOrder): Promise<PurchaseResult> {
    return this.transaction(order)
  }

  getTransactionPpvInfo(order: RentalOrder) {
    return toPpvPurchase(order, this.paymentMethodId)
  }

  getTransactionSubscriptionInfo(order: SubscriptionOrder) {
    return toSubscriptionPurchase(order, this.paymentMethodId)
  }

  /** Only attempt 0 is repeated after the operator's token was refreshed. */
  transaction(order: PurchaseOrder, attempt = 0): Promise<PurchaseResult> {
    return this.#checkout.pay(order, attempt)
  }

  @action checkAllowingOnPurchase(): void {
    const brand = String(assertPresence(stores.appParamsStore.currentDevice.brandId))
    const isAllowed = (deniedBrands: readonly (number | string)[] = []) => !deniedBrands.map(String).includes(brand)
    const { subscriptionDenialList, ppvDenialList } = stores.dmsStore.dms?.temporaryParams ?? {}
    const root = stores.appStore.rootStore?.categoryTree
    this.isPurchaseAllowed = isAllowed(root?.subpageProperty.purchaseDeviceBrandDenialList)
    this.isSubscriptionPurchaseAllowed = this.isPurchaseAllowed && isAllowed(subscriptionDenialList)
    this.isPpvPurchaseAllowed = this.isPurchaseAllowed && isAllowed(ppvDenialList)
  }

  @action addAdditionPlans(): void {
    const { availableProviders, purchasedProviders, providerSettings } = this.providersRepository
    const plans = availableProviders.flatMap(name => {
      const subscription = addProviderPlanToSubscriptions(providerSettings[name])
      if (!subscription) return []
      const purchaseStatus = purchasedProviders.includes(name)
        ? RevudaPurchaseStatus.subscriptionPurchased
        : RevudaPurchaseStatus.forPurchase
      return toEntity({
        subscription,
        assetPackage: toProviderPackage(subscription.title),
        purchaseInfo: { purchaseStatus },
      })
    })
    this.additionPlans = [...this.additionPlans, ...plans]
  }

  /** The card that pays, where the operator shows it. */
  async loadCard() {
    const isCardShown =
      featureEnabler.variation('CREDIT_CARD_INDICATOR') && stores.userStore.customerType === CARD_CUSTOMER_TYPE
    if (isCardShown) await this.paymentMethodList()
    else this.setCard({ details: '' })
  }

  /** Chooses the household's default card, else its first. */
  async paymentMethodList() {
    const isCurrent = this.#cardLoads.begin()
    const cards = (await firstValue(getPaymentMethodList()))?.objects ?? []
    if (isCurrent()) this.setCard(cards.find(({ isDefault }) => isDefault) ?? cards[0])
  }

  getSubscriptionByPackageId(packageId: number) {
    return [...this.heroes, ...this.offers, ...this.subscriptions].find(
      ({ packageData }) => packageData?.id === packageId,
    )
  }

  /** Resets the providers only: `initSubscriptions` calls it after loading. */
  @action resetStore(): void {
    this.providersRepository.resetRepository()
    this.additionPlans = []
  }

  @action forgetHousehold() {
    this.#household.dropPending()
    this.#checkout.forgetHousehold()
    for (const loads of [this.#subscriptionLoads, this.#offerLoads, this.#cardLoads]) loads.dropPending()
    this.subscriptions = []
    this.subscriptionIds = []
    this.wasAdultEntitled = false
    this.subscriptionsList = []
    this.offers = []
    this.heroes = []
    this.additionalBasePlans = []
    this.additionPlans = []
    this.subscriptionsReady = false
    this.lastInitSubscriptionTime = undefined
    this.setCard({ details: '' })
  }

  @action private setSubscriptionIds(ids: string[]) {
    this.subscriptionIds = ids
    if (this.isAdultEntitled === this.wasAdultEntitled) return
    this.wasAdultEntitled = this.isAdultEntitled
    setCacheValue(ADULT_KEY, this.isAdultEntitled, KEPT_MS)
    // The service has kept the adult channels from the lists.
    if (this.isAdultEntitled) void stores.appStore.reloadChannelLists()
  }

  @action private setCard({ id, details }: { id?: number; details?: string } = {}) {
    this.lastDigits = details
    this.paymentMethodId = id
  }

  /** Reloads the user, whose settings say whether a PIN is needed. False when the viewer signed out meanwhile. */
  private async beginPurchase() {
    const isSameHousehold = this.#household.watch()
    await stores.userStore.loadUserData()
    activePinStore().spendPurchasePin()
    return isSameHousehold()
  }

  private offersOf(collectionId: number | undefined, basePackageIds: number[]) {
    if (!collectionId) return undefined
    return offersOfCollection({
      collectionId,
      basePackageIds,
      subscriptionExcludeIds: this.subscriptionsList.flatMap(({ subscription }) => subscription.id ?? []),
      userCustomerType: stores.userStore.customerType,
      assetType: mediaTypeNumber(MediaType.Package),
      sets: this.subscriptionsRepository.sets,
    })
  }
}
