/*
 * Replaces the global `fetch` with a function that answers from a script. The URL gives the
 * `service/action` key and the body the params; the script's value, or what its function returns,
 * goes back as `result`, with arrays of known list actions wrapped as list responses first.
 * Starting also sets the client and DMS configuration and installs an empty cache, so start the
 * service before filling the cache.
 */
import { vi } from 'vitest'
import { type Pager, wireList } from '../../local-service/server/wireObject'
import type { WireObject } from '../../local-service/wire'
import { qelSetConfig } from '../foundation/client/QeLConfig'
import { qelSetDMS } from '../foundation/dms/QeLDms'
import { toDmsRecord } from '../foundation/dms/toDmsRecord'
import { installEmptyCache } from './emptyCache'

/** A request as it went over the wire, without what every request carries. */
export type SentRequest = [action: string, params: Record<string, unknown>]

/** A list is answered page by page, as far as the request asks for pages. */
type Answer = WireObject | WireObject[] | boolean | Refusal
// biome-ignore lint/suspicious/noExplicitAny: each test knows what its functions send.
export type Script = Record<string, Answer | ((params: any) => Answer | Promise<Answer>)>

/**
 * Serialises to `{ error: { … } }`, so a refusal travels as the `result` of an ordinary response
 * and `fetch` itself does not reject.
 */
class Refusal {
  readonly error: object

  constructor(code: string) {
    this.error = { objectType: 'RevudaAPIException', code, message: 'The service refuses' }
  }
}

export const refuse = (code = '4711') => new Refusal(code)

/**
 * An array scripted for an action without an entry here is sent bare, without a list response
 * around it.
 */
const LIST_TYPES: Record<string, Parameters<typeof wireList>[0]> = {
  'asset/list': 'RevudaAssetListResponse',
  'asset/listPersonalSelection': 'RevudaAssetListResponse',
  'assethistory/list': 'RevudaAssetHistoryListResponse',
  'bookmark/list': 'RevudaBookmarkListResponse',
  'entitlement/list': 'RevudaEntitlementListResponse',
  'favorite/list': 'RevudaFavoriteListResponse',
  'householdpaymentmethod/list': 'RevudaHouseholdPaymentMethodListResponse',
  'personallist/list': 'RevudaPersonalListListResponse',
  'ppv/list': 'RevudaPpvListResponse',
  'productprice/list': 'RevudaProductPriceListResponse',
  'recording/list': 'RevudaRecordingListResponse',
  'seriesrecording/list': 'RevudaSeriesRecordingListResponse',
  'subscription/list': 'RevudaSubscriptionListResponse',
  'subscriptionset/list': 'RevudaSubscriptionSetListResponse',
  'transactionhistory/list': 'RevudaBillingTransactionListResponse',
  'userassetrule/list': 'RevudaUserAssetRuleListResponse',
}

const toResult = (action: string, answer: Answer, pager?: Pager) => {
  const type = LIST_TYPES[action]
  // Without a pager the page size is the array's length, so three items come back as one page of
  // three.
  return Array.isArray(answer) && type
    ? wireList(type, answer, pager ?? { pageSize: answer.length }, item => item)
    : answer
}

/**
 * Stands for the operator's service: answers from a script by `service/action`, and with an empty list where the
 * script says nothing. Remembers what it was asked.
 */
export const startScriptedService = (script: Script = {}) => {
  const requests: SentRequest[] = []
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) => {
    // A URL ending in `service/asset/action/list` gives `asset/list`; one that does not match is
    // kept whole as the action.
    const action = /service\/(\w+)\/action\/(\w+)/.exec(url)?.slice(1).join('/') ?? url
    const { clientTag, language, apiVersion, ...params } = JSON.parse(String(init.body))
    // Recorded before the answer is worked out, so a request counts even while its script function
    // is pending or when it throws.
    requests.push([action, params])
    // Only a missing entry falls back to the empty list; a scripted `false` is sent as it is.
    const answer = script[action] ?? []
    const result = toResult(action, typeof answer === 'function' ? await answer(params) : answer, params.pager)
    return new Response(JSON.stringify({ result }))
  })
  qelSetConfig({ endpointUrl: 'https://service.example', clientTag: 'test' })
  installEmptyCache()
  qelSetDMS(
    toDmsRecord({
      Gateways: { RestGW: 'https://service.example' },
      MediaTypes: {
        Program: 0,
        Linear: 600,
        Movie: 601,
        Series: 602,
        Episode: 603,
        Package: 605,
        Person: 606,
        Logo: 607,
        in_application_link_asset: 608,
      },
      FilesFormat: { LIVE: ['Live'], VOD: ['Main', 'Main_HD'], TRAILER: ['Trailer'] },
    }),
  )
  // `requests` is the live array, so it goes on growing after the caller has taken it.
  return { requests, actions: () => requests.map(([action]) => action) }
}
