import type { Params } from './callAction'
import { ServiceError } from './ServiceError'
import { settle } from './settle'

export interface BatchMember {
  /** As in `asset/list`. */
  name: string
  params: Params
}

/** A multi request has its members under the keys "1", "2" …; its other fields apply to every member. */
export const batchMembers = (body: Params): BatchMember[] => {
  const isPosition = (key: string) => /^\d+$/.test(key)
  const common = Object.fromEntries(Object.entries(body).filter(([key]) => !isPosition(key)))
  // `Object.keys` returns integer keys in numeric order.
  return Object.keys(body)
    .filter(isPosition)
    .map(position => {
      const { service, action, ...params } = (body[position] ?? {}) as Params
      return { name: `${service}/${action}`, params: { ...common, ...params } }
    })
}

/** Calls the members one after another and gives their results, with a ServiceError where one was refused. */
export const callBatch = async (
  members: BatchMember[],
  call: (name: string, params: Params, index: number) => unknown,
) => {
  const results: unknown[] = []
  let isAborted = false
  for (const [index, { name, params }] of members.entries()) {
    const result = await settle(() => {
      if (isAborted) throw new ServiceError('500004', 'Left out, as an earlier request of the batch has failed')
      return call(name, resolveReferences(params, results) as Params, index)
    })
    results.push(result)
    isAborted ||= result instanceof ServiceError && Boolean(params.abortOnError || params.abortAllOnError)
  }
  return results
}

/** A text such as `{1:result:objects:0:id}` refers to that part of the first request's result. */
const REFERENCE = /^\{(\d+):result((?:[:.][^:.{}]+)*)\}$/

const resolveReferences = (value: unknown, results: unknown[]): unknown => {
  if (typeof value === 'string') {
    const [, position, path = ''] = REFERENCE.exec(value) ?? []
    return position ? followReference(value, results[Number(position) - 1], path) : value
  }
  if (Array.isArray(value)) return value.map(item => resolveReferences(item, results))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, resolveReferences(item, results)]))
}

const followReference = (reference: string, result: unknown, path: string) => {
  let found = result instanceof ServiceError ? undefined : result
  for (const key of path.split(/[:.]/).slice(1))
    found = typeof found === 'object' && found && Object.hasOwn(found, key) ? Reflect.get(found, key) : undefined
  if (found === undefined) throw new ServiceError('500003', `${reference} leads to nothing`)
  return found
}
