import { observable, runInAction, spy } from 'mobx'
import { firstValueFrom } from 'rxjs'
import { httpRequest } from '../../../service-client/core/http'
import { stores } from '../../container'
import { MASK, maskSecrets } from '../privacy/mask'
import { findPath } from './findPath'

export enum LOGS_TYPES {
  start = 'start',
  consoleError = 'consoleError',
  consoleWarning = 'consoleWarning',
  consoleLog = 'consoleLog',
  action = 'action',
}

export enum LOGGING_TYPE {
  oneByOne = 'oneByOne',
}

interface TraceRecord {
  type: LOGS_TYPES
  params: unknown
  /** Milliseconds since the epoch. */
  time: number
}

interface ActionEvent {
  type: 'action'
  name: string
  object: unknown
  arguments: unknown[]
}

const SEND_INTERVAL_MS = 1000
/** Records kept while the collector doesn't answer; the oldest go first. */
const MAX_RECORDS = 1000
const HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded; charset=utf-8' }

/** An argument has no name that could tell a password or a PIN from other texts. */
const maskArgument = (argument: unknown) => (typeof argument === 'string' && argument ? MASK : maskSecrets(argument))

/** Records which actions run on the application store and all it holds, and posts them to a collector. */
export class DebugLog {
  @observable accessor isSendingCompleted = true
  logs: TraceRecord[] = []
  url?: string
  /** The collector's id for this run, known from its first reply on. */
  session?: string
  loggingType?: LOGGING_TYPE

  init({ loggingType, url }: { loggingType?: LOGGING_TYPE; url?: string }) {
    this.loggingType = loggingType
    this.url = url
    spy(event => {
      if (event.type === 'action') this.addAction(event as ActionEvent)
    })
    this.sendLogs()
  }

  addToLog(type: LOGS_TYPES, params: unknown) {
    this.logs.push({ type, params, time: Date.now() })
    if (this.logs.length > MAX_RECORDS) this.logs.shift()
  }

  /** One step of the loop: at most one batch is on its way. */
  sendLogs() {
    if (this.isSendingCompleted && this.logs.length > 0 && this.url) void this.post(this.url, this.logs.splice(0))
    setTimeout(() => this.sendLogs(), SEND_INTERVAL_MS)
  }

  findPath = findPath

  /** Undefined when the records can't be serialised. */
  send(url: string, session: string | undefined, records: TraceRecord[]) {
    try {
      const trace = encodeURIComponent(JSON.stringify(records))
      const body = `session=${encodeURIComponent(session ?? '')}&version=1&trace=${trace}`
      return httpRequest({ url, method: 'POST', headers: HEADERS, body })
    } catch (error) {
      console.info(error, records)
      return undefined
    }
  }

  private async post(url: string, records: TraceRecord[]) {
    const replies = this.send(url, this.session, records)
    if (!replies) return
    this.setSendingCompleted(false)
    try {
      const { response } = await firstValueFrom(replies)
      this.session = (response as { sessionId?: string } | undefined | null)?.sessionId ?? this.session
    } catch {
      // No connection: the records go out again with the next batch.
      this.logs = [...records, ...this.logs].slice(-MAX_RECORDS)
    } finally {
      this.setSendingCompleted(true)
    }
  }

  private addAction(event: ActionEvent) {
    try {
      if (!event.object) return
      const path = findPath(event.object, { appStore: (stores as { appStore?: object }).appStore })
      if (!path) return
      this.addToLog(LOGS_TYPES.action, { arguments: event.arguments.map(maskArgument), path: [...path, event.name] })
    } catch (error) {
      console.error(maskSecrets(error), event.name)
    }
  }

  private setSendingCompleted(isCompleted: boolean) {
    runInAction(() => {
      this.isSendingCompleted = isCompleted
    })
  }
}

export const debugLog = new DebugLog()
