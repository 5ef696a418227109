/*
 * Loads the purchase history, then the links of the collection given by the node's first channel
 * id, and stores both in plain fields. The two requests run in sequence, so if the first one
 * throws, the links are not requested and the fields keep their values.
 */
import { action } from 'mobx'
import type { RevudaBillingTransaction } from '../../../service-client'
import { transactionsHistoryRecursively } from '../../account/commerce/transactionsHistory'
import { getSelfServiceLinks, type SelfServiceLink } from '../../catalogue/assets/getSelfServiceLinks'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { RequestOrder } from '../../foundation/utils/RequestOrder'

/** The section of the settings with the purchase history and links to the operator's portal. Not observable. */
export class SelfServiceStore extends SubpageStore {
  static moduleName = 'SelfServiceStore'

  override readonly subtype = UIDAPresentationTypeEnum.link_list
  isReady = false
  purchaseHistory: RevudaBillingTransaction[] = []
  links: SelfServiceLink[] = []

  readonly #loads = new RequestOrder()

  @action
  @errorHandling()
  async init() {
    const isNewest = this.#loads.begin()
    const [collectionId] = this.channels
    const history = await firstValue(transactionsHistoryRecursively())
    // A node without a channel id gets an empty list and causes no request for links.
    const links = collectionId ? await firstValue(getSelfServiceLinks(collectionId)) : []
    // One check after both waits is enough, because nothing is written before it: history, links
    // and flag change together or not at all.
    if (!isNewest()) return
    this.purchaseHistory = history?.objects ?? []
    this.links = links ?? []
    this.isReady = true
  }

  override dispose() {
    this.#loads.dropPending()
    super.dispose()
  }
}
