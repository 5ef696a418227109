/*
 * Matches the method and path of a request against the endpoint table and wraps the first match as
 * an exchange. The handler runs only when `answer` is called, so the caller can first look up
 * faults by the endpoint's name. Undefined means that no pattern fits.
 */
import { endpoints } from '../services/endpoints'
import type { EndpointRequest, HttpReply } from './Endpoints'
import type { Exchange } from './Exchange'
import { refuseOnFault } from './Faults'
import { decodePart, readJsonObject } from './params'
import { ServiceError } from './ServiceError'
import type { ServiceRun } from './ServiceRun'
import { settle } from './settle'

/** A request to a plain HTTP endpoint, outside the JSON API. */
export const readEndpointCall = (
  run: ServiceRun,
  method: string,
  url: URL,
  headers: EndpointRequest['headers'],
  text: string,
  address: string,
): Exchange | undefined => {
  for (const [name, handle] of Object.entries(endpoints)) {
    const path = matchPath(name, `${method} ${url.pathname}`)
    // A pattern without `:name` parts gives an empty object, which still counts as a match.
    if (!path) continue
    const body = readFields(text)
    return {
      names: [name],
      params: { ...path, ...Object.fromEntries(url.searchParams), ...body },
      answer: async ([fault]) => {
        const reply = await settle(() => {
          refuseOnFault(fault)
          return handle({ path, query: url.searchParams, headers, body }, run.context(address))
        })
        // A refusal becomes status 400 here, unlike in the JSON API, where errors travel with
        // status 200.
        if (!(reply instanceof ServiceError)) return reply as HttpReply
        const { code, message } = reply
        return { status: 400, body: { code, message }, outcome: code }
      },
    }
  }
}

/** The values of the `:name` parts, if the path matches the pattern. */
const matchPath = (pattern: string, path: string) => {
  // `GET /items/:id` and `GET /items/7` both split into three parts, the first being the method
  // with its space, and give `{ id: '7' }`. `GET /items/` has an empty third part and doesn't
  // match.
  const names = pattern.split('/')
  const parts = path.split('/')
  if (names.length !== parts.length) return
  const values: Record<string, string> = {}
  for (const [index, name] of names.entries()) {
    const part = parts[index] as string
    if (name.startsWith(':') && part) values[name.slice(1)] = decodePart(part)
    else if (name !== part) return
  }
  return values
}

/** Reads the body as JSON, or else as a URL-encoded form. */
const readFields = (text: string) => readJsonObject(text) ?? Object.fromEntries(new URLSearchParams(text))
