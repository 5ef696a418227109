import type { Application, Viewer } from '../harness'

export const ROUTER = 'POST /payment-router/:partnerId/purchase'

export const countPayments = ({ service }: Application) =>
  service.requests.filter(({ action }) => action === ROUTER).length

/** Lets the next payment reach the router, and keeps the answer back until it is delivered or lost. */
export const holdPayment = async ({ page }: Viewer) => {
  let settle = (_isLost: boolean) => {}
  const outcome = new Promise<boolean>(resolve => {
    settle = resolve
  })
  await page.route(
    '**/payment-router/**',
    async route => {
      const response = await route.fetch()
      await ((await outcome) ? route.abort() : route.fulfill({ response }))
    },
    { times: 1 },
  )
  return { deliver: () => settle(false), lose: () => settle(true) }
}

/** The router answers the next payment with "Pending". The payment arrives when the returned function is called. */
export const delayPayment = async ({ page }: Viewer) => {
  const sent = page.waitForRequest('**/payment-router/**')
  await page.route('**/payment-router/**', route => route.fulfill({ json: { state: 'Pending' } }), { times: 1 })
  return async () => {
    const request = await sent
    await fetch(request.url(), { method: 'POST', headers: await request.allHeaders(), body: request.postData() })
  }
}
