/*
 * Turns a path and body of the JSON API into an exchange, for a single action or a multirequest.
 * Both run their actions through `call`, which applies the fault before callAction. settle turns a
 * thrown refusal into a value, so toAnswer can wrap results and errors alike. Nothing runs before
 * `answer` is called with the faults, in the order of `names`.
 */
import { callAction, type Params } from './callAction'
import { batchMembers, callBatch } from './callBatch'
import type { Answer, Exchange } from './Exchange'
import { type Fault, refuseOnFault } from './Faults'
import { readJsonObject } from './params'
import { RawReply } from './ServiceActions'
import { ServiceError } from './ServiceError'
import type { ServiceRun } from './ServiceRun'
import { settle } from './settle'

/**
 * `/api_v3/service/asset/action/list` gives `asset` and `list`. The action part may be missing, as
 * in `/api_v3/service/multirequest`.
 */
const ADDRESS = /^\/+api_v3\/service\/([^/]+)(?:\/action\/([^/]+))?\/?$/

/** A call of the JSON API: the action is in the path, and the body is read as JSON whatever its content type. */
export const readServiceCall = (run: ServiceRun, path: string, body: string, address: string): Exchange | undefined => {
  const [, service, action] = ADDRESS.exec(path) ?? []
  if (!service) return
  const params = readParams(body)
  if (!params) {
    const error = new ServiceError('500002', 'The body of the request is no JSON object')
    return { names: [`${service}/${action}`], answer: async () => toAnswer(error) }
  }

  const call = (name: string, params: Params, fault: Fault | undefined) => {
    refuseOnFault(fault)
    const [service = '', action = ''] = name.split('/')
    return callAction(service, action, params, run.context(address))
  }

  if (service !== 'multirequest') {
    const name = `${service}/${action}`
    return { names: [name], params, answer: async ([fault]) => toAnswer(await settle(() => call(name, params, fault))) }
  }
  const members = batchMembers(params)
  return {
    names: [service, ...members.map(({ name }) => name)],
    params,
    // The first fault is that of the batch, so `faults[index]` belongs to the member at the same
    // index.
    answer: async ([fault, ...faults]) =>
      toAnswer(
        await settle(async () => {
          // An error thrown here replaces the whole list, whereas a member's refusal keeps its own
          // place in the list.
          refuseOnFault(fault)
          const results = await callBatch(members, (name, params, index) => call(name, params, faults[index]))
          return results.map(toResult)
        }),
      ),
  }
}

const readParams = (body: string) => {
  const params = readJsonObject(body || '{}')
  // The search in the text spares bodies without such a field the walk through all their values.
  return params && body.includes('__null"') ? (restoreNulls(params) as Params) : params
}

/** `name__null` with an empty text asks to clear `name`. */
const restoreNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(restoreNulls)
  if (typeof value !== 'object' || value === null) return value
  // The field's value is ignored: `{ name__null: '' }` becomes `{ name: null }`.
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) =>
      key.endsWith('__null') ? [key.slice(0, -'__null'.length), null] : [key, restoreNulls(item)],
    ),
  )
}

/**
 * A RawReply goes out without the `result` envelope. A ServiceError goes inside it, and its code
 * becomes the outcome in the log.
 */
const toAnswer = (result: unknown): Answer =>
  result instanceof RawReply
    ? { body: result.document }
    : { body: { result: toResult(result) }, outcome: result instanceof ServiceError ? result.code : undefined }

const toResult = (result: unknown) => {
  if (result instanceof RawReply) return result.document
  // JSON.stringify leaves out undefined fields, so a handler without a result gives null to keep
  // `result` in the reply.
  if (!(result instanceof ServiceError)) return result ?? null
  const { code, message, args } = result
  return { error: { objectType: 'RevudaAPIException', code, message, args } }
}
