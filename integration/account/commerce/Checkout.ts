import { getNow } from '../../../service-client/core/serviceTime'
import { stores } from '../../container'
import { PurchaseErrors } from '../../foundation/errors/QelError'
import { maskSecrets } from '../../foundation/privacy/mask'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { type PaymentReply, PurchaseStates, UNKNOWN_PURCHASE_FAILURE } from '../household/paymentRouter'
import { activePinStore } from '../pins/activePinStore'
import { findEarlierPurchase } from './findEarlierPurchase'
import { answerOrder, openOrder } from './orders'
import type { CachedPurchase } from './purchaseCache'
import type { PurchaseOrder } from './purchaseOrders'
import { type PpvPurchase, type SubscriptionPurchase, transactionsPurchase } from './transactionsPurchase'

export interface PurchaseResult {
  state: `${PurchaseStates}`
  /** With "ERROR". */
  code?: string
  /** With the "ERROR" of a cancellation. */
  message?: string
  /** With "Redirect": the page on which the viewer finishes the payment. */
  redirectUrl?: string
}

type DescribeOrder = (order: PurchaseOrder) => Promise<PpvPurchase | SubscriptionPurchase>

/** For what follows an answered purchase. If its failure failed the call, a retry would buy again. */
export const logInsteadOfFailing = async (followUp: () => unknown) => {
  try {
    await followUp()
  } catch (error) {
    console.warn('Reload after a purchase failed', maskSecrets(error))
  }
}

export const reloadChannelEntitlements = () =>
  logInsteadOfFailing(() => stores.linearRepository.init(stores.dmsStore.dms?.mediaTypes.Linear))

const failure = (code?: string): PurchaseResult => ({ state: PurchaseStates.error, code })

const toResult = ({ state, id, code }: PaymentReply): PurchaseResult => {
  if (state === PurchaseStates.ok || state === PurchaseStates.pending) return { state }
  if (state === PurchaseStates.redirect) return { state, redirectUrl: id }
  return failure(state === PurchaseStates.error ? code?.toString() : UNKNOWN_PURCHASE_FAILURE)
}

const toProductKey = (order: PurchaseOrder) =>
  'ppv' in order ? `file ${order.mediaFileId}` : `subscription ${order.subscriptionId}`

const toProduct = (order: PurchaseOrder) =>
  'ppv' in order
    ? { mediaFileId: order.mediaFileId, endDate: getNow() / 1000 + (order.ppv.viewLifeCycle ?? 0) * 60 }
    : { subscriptionId: order.subscriptionId }

/** Channel lists keep only entitled channels, so the entitlements are reloaded before the lists are. */
const showPurchase = async (order: PurchaseOrder) => {
  if (!('ppv' in order)) await reloadChannelEntitlements()
  await logInsteadOfFailing(() => stores.appStore.resetWidgets())
}

/** Sends orders to the payment router, each once. A call can only fail before anything has been paid. */
export class Checkout {
  readonly #describe: DescribeOrder
  readonly #household = new LatestCall()
  /** Orders under way, by product. */
  #running = new Map<string, Promise<PurchaseResult>>()

  constructor(describe: DescribeOrder) {
    this.#describe = describe
  }

  /** A second order for a product that is being paid for gets the result of the first. */
  async pay(order: PurchaseOrder, attempt: number): Promise<PurchaseResult> {
    const running = this.#running
    const product = toProductKey(order)
    const earlier = running.get(product)
    if (earlier) return earlier
    const { pinForPurchase, purchasePinEntered } = activePinStore()
    if (pinForPurchase && !purchasePinEntered) return { state: PurchaseStates.enterPin }
    const result = this.sendUnlessPaid(order, attempt).finally(() => running.delete(product))
    running.set(product, result)
    return result
  }

  /** Orders under way are no longer sent, repeated or recorded. */
  forgetHousehold() {
    this.#household.dropPending()
    this.#running = new Map()
  }

  /**
   * Another device of the household may have paid, or this one before a restart. Fails, with nothing sent, while the
   * service can't tell, unless this device has an open order.
   */
  private async sendUnlessPaid(order: PurchaseOrder, attempt: number): Promise<PurchaseResult> {
    const isSameHousehold = this.#household.watch()
    const earlier = await findEarlierPurchase(toProduct(order))
    if (!isSameHousehold()) return failure(UNKNOWN_PURCHASE_FAILURE)
    if (!earlier) return this.send(order, attempt, isSameHousehold)
    await this.finish(order, earlier.purchaseState)
    return { state: earlier.purchaseState }
  }

  private async finish(order: PurchaseOrder, purchaseState: CachedPurchase['purchaseState']) {
    activePinStore().spendPurchasePin()
    if (purchaseState === PurchaseStates.ok) await showPurchase(order)
  }

  private async send(order: PurchaseOrder, attempt: number, isSameHousehold: () => boolean): Promise<PurchaseResult> {
    const purchase = await this.#describe(order)
    if (!isSameHousehold()) return failure(UNKNOWN_PURCHASE_FAILURE)
    const sent = openOrder(toProduct(order))
    const result = toResult(await transactionsPurchase(purchase))
    // Without an answer it stays open.
    if (result.code !== UNKNOWN_PURCHASE_FAILURE) await logInsteadOfFailing(() => answerOrder(sent, result.state))
    if (!isSameHousehold()) return result

    if (result.state !== PurchaseStates.error) await this.finish(order, result.state)
    else if (result.code === PurchaseErrors.accessTokenNotPassed) {
      stores.loginStore.isSessionEnded = true
      void stores.loginStore.logoutUser(true, false)
    } else if (result.code === PurchaseErrors.accessTokenInvalid && attempt === 0 && (await this.refreshToken()))
      return this.send(order, 1, isSameHousehold)
    return result
  }

  private async refreshToken() {
    try {
      await stores.loginStore.updateAccessToken()
      return true
    } catch (error) {
      console.warn('Invalid access token', maskSecrets(error))
      return false
    }
  }
}
