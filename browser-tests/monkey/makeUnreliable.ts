import { setTimeout as pause } from 'node:timers/promises'
import type { Page } from 'playwright-core'
import type { Random } from '../../local-service/catalogue/random'

const FAULTY_CALL = 20
const REFUSAL = { result: { error: { objectType: 'RevudaAPIException', code: '1', message: 'Refused on request' } } }
const GREY_PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 9"><path d="M0 0h16v9H0" fill="#456"/></svg>'

/** After a `lostReply` the service has done its work, which is how a second charge comes about. */
type Fault = 'late' | 'refused' | 'gateway' | 'lostRequest' | 'lostReply'

/** The faults that end in a restart are the rarer ones: otherwise a run would consist of starts. */
const FAULTS = [
  ...Array<Fault>(10).fill('late'),
  ...Array<Fault>(7).fill('refused'),
  ...(['gateway', 'lostRequest', 'lostReply'] as const),
]

/** Payments are few, and what becomes of a faulty one matters most. */
const PAYMENT_FAULTS = [
  undefined,
  undefined,
  'late',
  'late',
  'gateway',
  'lostRequest',
  'lostReply',
  'lostReply',
] as const
const INTERCEPTED = ['*/api_v3/*', '*/payment-router/*', '*/pictures/*']

/**
 * While `isOn`, every twentieth service call of the page, and most payments, fail, are late or are lost.
 * Pictures are always plain grey, which spares the service from drawing them.
 * Playwright's own routes would slow down every other request.
 */
export const makeUnreliable = async (page: Page, random: Random) => {
  const network = { isOn: true, calls: 0, faults: 0 }
  const session = await page.context().newCDPSession(page)
  const lostReplies = new Set<string>()

  const answer = (requestId: string, responseCode: number, type: string, body: string) =>
    session.send('Fetch.fulfillRequest', {
      requestId,
      responseCode,
      body: btoa(body),
      responseHeaders: [
        { name: 'content-type', value: type },
        { name: 'access-control-allow-origin', value: '*' },
      ],
    })

  const chooseFault = (url: string, method: string) => {
    if (method === 'OPTIONS' || !network.isOn) return undefined
    if (url.includes('/payment-router/')) return random.pick(PAYMENT_FAULTS)
    if (++network.calls % FAULTY_CALL !== 0) return undefined
    network.faults++
    return random.pick(FAULTS)
  }

  const handle = async (requestId: string, { url, method }: { url: string; method: string }) => {
    if (url.includes('/pictures/')) return answer(requestId, 200, 'image/svg+xml', GREY_PICTURE)
    const fault = lostReplies.delete(requestId) ? 'lostRequest' : chooseFault(url, method)
    if (fault === 'refused') return answer(requestId, 200, 'application/json', JSON.stringify(REFUSAL))
    if (fault === 'gateway') return answer(requestId, 502, 'text/html', '<h1>502</h1>')
    if (fault === 'lostRequest') return session.send('Fetch.failRequest', { requestId, errorReason: 'ConnectionReset' })
    if (fault === 'late') await pause(random.between(300, 4000))
    if (fault === 'lostReply') lostReplies.add(requestId)
    return session.send('Fetch.continueRequest', { requestId, interceptResponse: fault === 'lostReply' })
  }

  // The page may have restarted meanwhile, and no longer waits for the reply.
  session.on('Fetch.requestPaused', ({ requestId, request }) => void handle(requestId, request).catch(() => {}))
  await session.send('Fetch.enable', { patterns: INTERCEPTED.map(urlPattern => ({ urlPattern })) })
  return network
}
