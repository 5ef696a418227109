import type { CDPSession, Page } from 'playwright-core'

/** `refused`: an error code from the service. `gateway`: HTTP 502 with a page. `silent`: no answer at all. */
export const KINDS = ['refused', 'gateway', 'silent'] as const
export type Kind = (typeof KINDS)[number]

/** One call of a journey, told from others by its action, its parameters and how often they came before. */
export interface Call {
  /** `asset/list`, or the method and path of a plain endpoint. A member of a batch names the batch, too. */
  action: string
  id: string
  /** What makes it different from other calls of its action. */
  hint: string
  /** Its position, if it is a member of a batch. */
  member?: string
}

const SERVICE_CALL = /\/api_v3\/service\/([^/?]+)(?:\/action\/([^/?]+))?/
/** Pictures are always grey, and media isn't touched. */
const LEFT_ALONE = /\/media\/|\/icons\/|\/_control\//

/** One call that is to go wrong. */
export interface Fault {
  id: string
  kind: Kind
  /** The error code of a refused call. A few have a meaning of their own. */
  code?: string
  /** How often in a row; the program sends some requests again by itself. */
  times?: number
}

/** A part of the service that is away: each call of this action goes wrong, as often as it comes. */
export interface MissingPart {
  action: string
  kind: Kind
  code?: string | undefined
}

const toRefusal = ({ code = '1' }: Fault | MissingPart) => ({
  objectType: 'RevudaAPIException',
  code,
  message: 'Refused on request',
})
const GREY_PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 9" width="160" height="90"><path d="M0 0h16v9H0" fill="#456"/></svg>'
const GATEWAY_PAGE = '<html><body><h1>502 Bad Gateway</h1></body></html>'
/** Fields that differ between two runs of the same journey. */
const VOLATILE = /^(zs|apiVersion|clientTag|udid|uuid|token|refreshToken|nonce|signature|timestamp|eventDate)$/i

const readJson = (text = ''): Record<string, unknown> => {
  try {
    const value = JSON.parse(text)
    return typeof value === 'object' && value ? value : {}
  } catch {
    return text ? Object.fromEntries(new URLSearchParams(text)) : {}
  }
}

/** An id without the number that tells a call from its repetitions. */
const toKey = (id: string) => id.replace(/ \d+$/, '')

/** Times, ids of this run and the like become `#`. */
const toSignature = (params: unknown) =>
  JSON.stringify(params, (key, value) => (VOLATILE.test(key) ? undefined : value))
    .replace(/\d{9,}/g, '#')
    .replace(/[0-9a-f-]{24,}/gi, '#')

const toHint = (signature: string) =>
  signature
    .replace(/"objectType":"[^"]*",?|[{}"\\]/g, '')
    .replace(/\s+/g, ' ')
    .slice(0, 110)

/** Watches the page's calls of the service. `spoil` makes one of them fail, the next time that it comes. */
export const watchCalls = async (page: Page, serviceUrl: string) => {
  const session: CDPSession = await page.context().newCDPSession(page)
  const seen = new Map<string, number>()
  const log: Call[] = []
  let target: Fault | undefined
  let missingPart: MissingPart | undefined
  let remaining = 0
  let hitAt: number | undefined
  let isRecording = false

  const note = (action: string, params: unknown, member?: string): Call => {
    const signature = toSignature(params)
    const key = `${action} ${signature}`
    const count = (seen.get(key) ?? 0) + 1
    seen.set(key, count)
    const call = { action, id: `${key} ${count}`, hint: toHint(signature), ...(member && { member }) }
    log.push(call)
    return call
  }

  const fulfil = (requestId: string, responseCode: number, type: string, body: string) =>
    session.send('Fetch.fulfillRequest', {
      requestId,
      responseCode,
      body: Buffer.from(body).toString('base64'),
      responseHeaders: [
        { name: 'content-type', value: type },
        { name: 'access-control-allow-origin', value: '*' },
      ],
    })

  /** All members of a batch are noted as calls of their own; the one that is to be refused is changed in the reply. */
  const readCalls = (url: string, method: string, body: string | undefined): Call[] => {
    const params = readJson(body)
    const [, service, action] = SERVICE_CALL.exec(url) ?? []
    if (!service) {
      const { pathname, searchParams } = new URL(url)
      return [
        note(`${method} ${pathname.replace(/[0-9a-f-]{20,}|\d{5,}/gi, '#')}`, {
          ...Object.fromEntries(searchParams),
          ...params,
        }),
      ]
    }
    if (service !== 'multirequest') return [note(`${service}/${action}`, params)]
    return Object.keys(params)
      .filter(key => /^\d+$/.test(key))
      .map(key => {
        const { service, action, ...rest } = params[key] as Record<string, unknown>
        return note(`${service}/${action}`, rest, key)
      })
  }

  /** Positions in batches whose replies are on their way, with what takes their place. */
  const replies = new Map<string, { members: string[]; refusal: object }>()

  /** The call itself and, once it has been hit, its repetitions. */
  const isTarget = ({ id }: Call) =>
    remaining > 0 && (id === target?.id || (hitAt !== undefined && toKey(id) === toKey(target?.id ?? '')))

  const handle = async (event: {
    requestId: string
    request: { url: string; method: string; postData?: string }
    responseStatusCode?: number
  }) => {
    const { requestId, request } = event
    const { url, method, postData } = request
    const awaited = replies.get(requestId)
    if (awaited) {
      replies.delete(requestId)
      const { body, base64Encoded } = await session.send('Fetch.getResponseBody', { requestId })
      const reply = JSON.parse(base64Encoded ? Buffer.from(body, 'base64').toString() : body)
      for (const member of awaited.members) reply.result[Number(member) - 1] = { error: awaited.refusal }
      return fulfil(requestId, 200, 'application/json', JSON.stringify(reply))
    }
    if (url.includes('/pictures/')) return fulfil(requestId, 200, 'image/svg+xml', GREY_PICTURE)
    if (method === 'OPTIONS' || LEFT_ALONE.test(url) || !isRecording)
      return session.send('Fetch.continueRequest', { requestId })

    const calls = readCalls(url, method, postData)
    const lost = calls.filter(({ action }) => action === missingPart?.action)
    const hits = lost.length > 0 ? lost : calls.filter(isTarget).slice(0, 1)
    const fault = lost.length > 0 ? missingPart : target
    if (hits.length === 0 || !fault) return session.send('Fetch.continueRequest', { requestId })
    const { kind } = fault
    const refusal = toRefusal(fault)
    if (fault === target) remaining--
    hitAt ??= Date.now()
    if (kind === 'silent') return
    if (kind === 'gateway') return fulfil(requestId, 502, 'text/html', GATEWAY_PAGE)
    const members = hits.flatMap(({ member }) => member ?? [])
    if (members.length > 0) {
      replies.set(requestId, { members, refusal })
      return session.send('Fetch.continueRequest', { requestId, interceptResponse: true })
    }
    const isServiceCall = SERVICE_CALL.test(url)
    return fulfil(
      requestId,
      isServiceCall ? 200 : 400,
      'application/json',
      JSON.stringify(isServiceCall ? { result: { error: refusal } } : refusal),
    )
  }

  // The page may have restarted meanwhile, and no longer waits for the reply.
  session.on('Fetch.requestPaused', event => void handle(event).catch(() => {}))
  await session.send('Fetch.enable', { patterns: [{ urlPattern: `${serviceUrl}/*` }] })

  return {
    log,
    /** Calls before this don't count as the journey's. */
    start: (fault?: Fault) => {
      isRecording = true
      target = fault
      remaining = fault ? (fault.times ?? 1) : 0
      hitAt = undefined
      seen.clear()
      log.length = 0
    },
    /** From now on, until the page closes. */
    lose: (part: MissingPart) => {
      isRecording = true
      missingPart = part
    },
    get hitAt() {
      return hitAt
    },
  }
}

export type Network = Awaited<ReturnType<typeof watchCalls>>
