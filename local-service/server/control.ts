import type { IncomingHttpHeaders } from 'node:http'
import type { HttpReply } from './Endpoints'
import type { Fault } from './Faults'
import { readJsonObject } from './params'
import type { ServiceRun } from './ServiceRun'

/**
 * Allows local programs only. A web page in a local browser can reach this port too, directly or by DNS rebinding;
 * its requests have an `Origin` header or a foreign `Host`.
 */
export const mayControl = (callerAddress = '', { origin, host = '' }: IncomingHttpHeaders) =>
  /^(::1|(::ffff:)?127\.[\d.]+)$/.test(callerAddress) &&
  origin === undefined &&
  /^(localhost|127\.[\d.]+|\[::1\])(:\d+)?$/i.test(host)

/** The control API below `/_control/`: faults, clock, sessions and the request log. */
export const answerControl = (run: ServiceRun, method: string, path: string, text: string): HttpReply => {
  const [subject, id] = path.split('/')
  const body = readJsonObject(text || '{}')
  if (!body) return { status: 400, body: { message: 'The body of the request is no JSON object' } }
  switch (`${method} ${subject}`) {
    case 'GET faults':
      return { body: run.faults.list() }
    case 'POST faults':
      return { body: { id: run.faults.add(body as Fault) } }
    case 'DELETE faults':
      if (!id) run.faults.clear()
      else if (!run.faults.remove(Number(id))) return { status: 404, body: { message: `There is no fault ${id}` } }
      return { body: run.faults.list() }
    case 'GET requests':
      return { body: run.requests.list() }
    case 'DELETE requests':
      run.requests.clear()
      return { body: [] }
    case 'POST expire-sessions':
      return { body: { expired: run.expireSessions(body.zs as string | undefined) } }
    case 'POST clock':
      run.shiftClock(Number(body.shiftSeconds) || 0)
      return { body: { now: run.now } }
    case 'POST reset':
      run.reset()
      return { body: { now: run.now } }
  }
  return { status: 404, body: { message: `There is no ${method} ${path}`, subjects: SUBJECTS } }
}

const SUBJECTS = ['faults', 'requests', 'expire-sessions', 'clock', 'reset']
