import { observableRef, runInAction } from 'mobx'
import { maskText } from '../../../integration'
import { noop } from '../../utils/noop'

/** Secrets are covered in everything that was sent and received. */
export interface NetworkRequest {
  id: number
  method: string
  url: string
  requestBody?: string | undefined
  /** Milliseconds since the epoch. */
  startedAt: number
  /** Missing while the answer is on its way, like what follows. */
  durationMs?: number
  status?: number
  responseBody?: string
  error?: string
}

const MAX_REQUESTS = 200
/** Of each body. */
const MAX_CHARACTERS = 20_000
/** Pictures and pieces of films aren't worth their memory. */
const READABLE = /json|text|xml|mpegurl/

const toRecord = (text: string): string => maskText(text.slice(0, MAX_CHARACTERS))

let lastId = 0

const describe = (input: RequestInfo | URL, init?: RequestInit): NetworkRequest => {
  const request = input instanceof Request ? input : undefined
  return {
    id: ++lastId,
    method: (init?.method ?? request?.method ?? 'GET').toUpperCase(),
    url: maskText(request?.url ?? String(input)),
    requestBody: typeof init?.body === 'string' ? toRecord(init.body) : undefined,
    startedAt: Date.now(),
  }
}

/** The latest requests of the application, newest first. */
class NetworkLog {
  @observableRef accessor requests: readonly NetworkRequest[] = []

  private isRecording = false

  /** Nothing but the end of the program stops it. */
  start(): void {
    if (this.isRecording) return
    this.isRecording = true
    const send = globalThis.fetch
    globalThis.fetch = async (input, init) => {
      const request = describe(input, init)
      this.write([request, ...this.requests.slice(0, MAX_REQUESTS - 1)])
      const add = (news: Partial<NetworkRequest>) =>
        this.write(this.requests.map(known => (known.id === request.id ? { ...known, ...news } : known)))
      const getDuration = () => ({ durationMs: Date.now() - request.startedAt })
      try {
        const response = await send(input, init)
        add({ status: response.status, ...getDuration() })
        if (READABLE.test(response.headers.get('content-type') ?? ''))
          response
            .clone()
            .text()
            .then(text => add({ responseBody: toRecord(text) }))
            // The caller has given the answer up.
            .catch(noop)
        return response
      } catch (error) {
        add({ error: maskText(String(error)), ...getDuration() })
        throw error
      }
    }
  }

  clear(): void {
    this.requests = []
  }

  private write(requests: readonly NetworkRequest[]): void {
    runInAction(() => {
      this.requests = requests
    })
  }
}

export const networkLog = new NetworkLog()
