import type { HttpReply } from './Endpoints'
import type { Fault } from './Faults'
import type { ServiceRun } from './ServiceRun'

/** What can be asked of the service itself, below `/_control/`: faults, time, sessions, what it was asked so far. */
export const answerControl = (run: ServiceRun, method: string, path: string, text: string): HttpReply => {
  const [subject, id] = path.split('/')
  const body = text ? JSON.parse(text) : {}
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
      return { body: { expired: run.expireSessions(body.zs) } }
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
