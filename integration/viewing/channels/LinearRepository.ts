import { action, computed, observableRef, runInAction } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import type { RevudaBaseResponseProfile } from '../../../service-client/types/requests'
import { idsProfile } from '../../catalogue/assets/assetProfiles'
import { assetToLinear } from '../../catalogue/assets/assetToLinear'
import { getAssetsRecursively } from '../../catalogue/assets/getAssetsRecursively'
import { CHANNELS_PAGE_SIZE } from '../../catalogue/assets/getTvChannels'
import { Linear } from '../../catalogue/entities/Linear'
import { firstValue } from '../../foundation/client/firstValue'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { quote } from '../../foundation/wsql/quote'

/** The operator's number for the media type of channels. */
type LinearType = number | string | undefined

/** Before the loss of most rights counts: a service that restarts may know of no plan, and would empty the guide. */
const SECOND_LOOK_MS = 10_000

const findAll = async (wSql: string, profile?: RevudaBaseResponseProfile) => {
  const filter = new RevudaSearchAssetFilter({ wSql })
  const list = await firstValue(getAssetsRecursively({ filter, chunkSize: CHANNELS_PAGE_SIZE }, '', false, profile))
  return list?.objects ?? []
}

const areEqual = (a: ReadonlySet<number> | undefined, b: ReadonlySet<number>) =>
  a?.size === b.size && [...b].every(id => a.has(id))

/**
 * Every channel of the service, once, and which of them the household may watch. Channel lists fetch only ids and take
 * the entities from here.
 */
export class LinearRepository {
  static moduleName = 'LinearRepository'

  /** In the service's order. */
  @observableRef accessor linears: Linear[] = []
  /** Of the channels that are free or part of a subscription. Undefined while that isn't known; replaced when it changes. */
  @observableRef accessor entitledIds: ReadonlySet<number> | undefined

  #askedAt = 0
  /** When an answer last changed the household's rights. */
  #changedAt = 0
  readonly #inits = new RequestOrder()
  /** Overlapping calls of `init` share one request, and so the same entities. */
  #loading: Promise<Linear[]> | undefined

  // Kept alive because most lookups happen outside reactions, where a computed value is not cached.
  @computed({ keepAlive: true }) private get linearsById() {
    return new Map(this.linears.map(linear => [linear.id, linear]))
  }

  /** False before the first `init`, and after a sign-out or a reset. */
  get hasEntitlements() {
    return this.entitledIds !== undefined && this.linears.length > 0
  }

  /**
   * An answer may have lacked a plan by mistake. So a look that is for something else asks for the rights, too: some
   * minutes after a start or a change, then each time after twice as long, as long as they stay the same.
   */
  get areRightsDue() {
    return getNow() - this.#askedAt > this.#askedAt - this.#changedAt
  }

  /** Loads the household's entitlements, and the channels the first time or when the operator has added some. */
  async init(linearType: LinearType) {
    const isCurrent = this.#inits.begin()
    this.#askedAt = getNow()
    const [known, entitledIds] = await Promise.all([
      this.linears.length ? this.linears : this.#loadLinears(linearType),
      this.#findEntitledIds(linearType),
    ])
    const entitled = new Set(entitledIds)
    const knownIds = new Set(known.map(({ id }) => id))
    // One that stays unknown after that is asked for only once.
    const hasNew = entitledIds.some(id => !knownIds.has(id) && !this.entitledIds?.has(id))
    const linears = hasNew ? await this.#loadLinears(linearType) : known
    if (!isCurrent()) return
    runInAction(() => {
      // What plays or is shown keeps its entity.
      if (!this.linears.length || hasNew) this.linears = linears.map(linear => this.getLinearById(linear.id) ?? linear)
      this.#setEntitled(entitled)
    })
  }

  /** Undefined while nobody knows, as with a channel that the service has published since. */
  isEntitled(id: number) {
    const isEntitled = this.entitledIds?.has(id)
    return isEntitled || this.linearsById.has(id) ? isEntitled : undefined
  }

  getLinearById(id: number | undefined) {
    return id === undefined ? undefined : this.linearsById.get(id)
  }

  /** Ids of the channels that are free or part of a subscription of the household. */
  async getEntitlementLinearId(linearType: LinearType) {
    const entitled = "(or entitled_assets='entitledSubscriptions' entitled_assets='free')"
    const assets = await findAll(`(and asset_type='${quote(linearType ?? '')}' ${entitled} )`, idsProfile())
    return assets.flatMap(({ id }) => id ?? [])
  }

  /**
   * On a device that is on, most rights are lost only when two answers in a row say so. Free channels always stay. After a
   * change of the language the start waits for its channels, and takes the first answer.
   */
  async #findEntitledIds(linearType: LinearType) {
    const ids = await this.getEntitlementLinearId(linearType)
    if (!this.linears.length || ids.length >= (this.entitledIds?.size ?? 0) / 2) return ids
    await new Promise(resolve => setTimeout(resolve, SECOND_LOOK_MS))
    return this.getEntitlementLinearId(linearType)
  }

  /** Makes the next `init` load the channels again, as their names depend on the language. */
  @action resetStore() {
    this.#dropPending()
    this.linears = []
  }

  /** Keeps the channel records. The entities go, as they hold prices, rules and watch counts. */
  @action forgetHousehold() {
    this.#dropPending()
    this.linears = this.linears.map(({ data }) => new Linear(data))
    this.entitledIds = undefined
  }

  #setEntitled(ids: ReadonlySet<number>) {
    const before = this.entitledIds
    if (areEqual(before, ids)) return
    this.#changedAt = getNow()
    this.entitledIds = ids
    // A price from before the change would contradict it.
    if (before)
      for (const linear of this.linears) if (before.has(linear.id) !== ids.has(linear.id)) linear.price = undefined
  }

  #dropPending() {
    this.#inits.dropPending()
    this.#loading = undefined
  }

  #loadLinears(linearType: LinearType) {
    if (this.#loading) return this.#loading
    const loading: Promise<Linear[]> = findAll(`(and asset_type='${quote(linearType ?? '')}')`)
      .then(assets => assets.map(asset => new Linear(assetToLinear(asset))))
      .finally(() => {
        if (this.#loading === loading) this.#loading = undefined
      })
    this.#loading = loading
    return loading
  }
}
