/*
 * Takes payments for plans and rentals and decides their outcome by the card. A purchase request
 * is resolved to a product whose `complete` closure carries out the sale; it runs at once, after a
 * delay, or when the viewer confirms on a payment page. For that last case the product waits in
 * `signIns.payments` under a random id, which both `/pay/:id` routes look up. The household's
 * `answeredOrders` remembers answers by order id, so a repeated order gets its first answer back.
 */
import { randomUUID } from 'node:crypto'
import { paidPage, paymentPage, unknownPaymentPage } from '../pages/paymentPage'
import { CatalogueIndex } from '../query/CatalogueIndex'
import { withSession } from '../server/callAction'
import type { Endpoints } from '../server/Endpoints'
import type { SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { findOperatorAccount } from '../signIn/findViewer'
import type { PaymentAnswer } from '../state/DemoState'
import type { Payment } from '../state/SignIns'
import { RENTALS, SUBSCRIPTIONS } from './products'
import { buySubscription, rentAsset } from './purchase'

interface Purchase {
  /** The plan's id, or that of the media file. */
  contentId?: number | string
  productId?: number | string
  productType?: 'subscription' | 'ppv'
  accessToken?: string
  paymentMethodId?: number
}

/** How long a payment stays pending. */
const PENDING_MS = 20_000

/**
 * Applies to users with the `needsOperatorToken` quirk and lets the others pass. A missing token
 * and an unknown one give different error codes.
 */
const requireOperatorToken = (accessToken: unknown, { user, state, now }: SessionContext) => {
  if (!user.quirks.needsOperatorToken) return
  if (!accessToken) throw new ServiceError('999001', "The operator's access token is missing")
  if (!findOperatorAccount(state, accessToken, now))
    throw new ServiceError('999002', "The operator's access token is not valid")
}

const findProduct = (
  { productType, productId, contentId }: Purchase,
  { catalogue, household, state, now }: SessionContext,
): Payment => {
  // Ids are compared as text because the request may carry a number: 1001 and '1001' find the same
  // plan.
  const plan = SUBSCRIPTIONS.find(({ id }) => id === String(productId))
  if (productType === 'subscription' && plan)
    return {
      title: plan.name,
      amount: plan.amount,
      itemId: plan.id,
      // The closure keeps the `now` of the purchase request, so the plan's month counts from the
      // request even when the payment completes later.
      complete: () => buySubscription(plan, household, now, state),
    }
  const rental = RENTALS.find(({ id }) => id === String(productId))
  const asset = CatalogueIndex.of(catalogue).assetOfFile(Number(contentId))
  if (productType === 'ppv' && rental && asset)
    return {
      title: `${asset.name}, ${rental.name}`,
      amount: rental.amount,
      itemId: String(asset.id),
      complete: () => rentAsset(rental, asset, household, now, state),
    }
  throw new ServiceError('3000', 'There is no such offer')
}

/** The outcome depends on the household's card. */
const pay = (purchase: Purchase, session: SessionContext, address: string): PaymentAnswer => {
  requireOperatorToken(purchase.accessToken, session)
  const product = findProduct(purchase, session)
  const { paymentMethods } = session.household
  // An unknown or absent method id falls back to the household's first card. Without any card,
  // `answer` is undefined and the payment goes through at the end.
  const card = paymentMethods.find(({ id }) => id === purchase.paymentMethodId) ?? paymentMethods[0]
  switch (card?.answer) {
    case 'declined':
      return { state: 'ERROR', code: '6014' }
    case 'redirect': {
      const id = randomUUID()
      session.state.signIns.payments.set(id, product)
      return { state: 'Redirect', id: `${address}/pay/${id}` }
    }
    case 'pending':
      // The same id that `complete` removes again: the plan's id, or the asset's id as text.
      session.household.pendingPurchases.add(product.itemId)
      // `unref` lets the process exit without waiting for the timer.
      setTimeout(product.complete, PENDING_MS).unref()
      return { state: 'Pending' }
  }
  product.complete()
  return { state: 'OK' }
}

/** Handles payments for plans and rentals. */
export const paymentRouter: Endpoints = {
  'POST /payment-router/:partnerId/purchase': ({ query, body }, context) => {
    const session = withSession(body.zs, context)
    const { answeredOrders } = session.household
    const orderId = query.get('orderId') ?? ''
    // Clients send an order again when its connection has closed: it is paid once.
    const answer = answeredOrders.get(orderId) ?? pay((body.purchase ?? {}) as Purchase, session, context.address)
    // Reached only if `pay` did not throw, so an order that failed with an error can be sent again
    // under its id. A declined answer is kept like the others. Orders without an id are not
    // remembered.
    if (orderId) answeredOrders.set(orderId, answer)
    return { body: answer }
  },

  'GET /pay/:id': ({ path: { id = '' } }, { state }) => {
    const payment = state.signIns.payments.get(id)
    if (!payment) return { status: 404, body: unknownPaymentPage() }
    return { body: payment.isPaid ? paidPage() : paymentPage(id, payment.title, payment.amount) }
  },

  'POST /pay/:id': ({ path: { id = '' } }, { state }) => {
    const payment = state.signIns.payments.get(id)
    if (!payment) return { status: 404, body: unknownPaymentPage() }
    // Confirming twice pays only once.
    if (!payment.isPaid) payment.complete()
    // Set after `complete`, so a payment whose completion throws can still be confirmed. The entry
    // stays in the map, and opening its address later shows the paid page.
    payment.isPaid = true
    return { body: paidPage() }
  },
}
