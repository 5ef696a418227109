import { maskText } from '@integration'
import { observableRef, runInAction } from 'mobx'
import { noop } from '@/utils/noop'

/** A recorded request, with secrets masked in address and bodies. */
export interface NetworkRequest {
  id: number
  method: string
  url: string
  requestBody?: string | undefined
  /** Milliseconds since the epoch. */
  startedAt: number
  /** This and the fields below are missing until the response arrives. */
  durationMs?: number
  status?: number
  responseBody?: string
  error?: string
}

const MAX_REQUESTS = 200
/** The limit for each recorded body. */
const MAX_CHARACTERS = 20_000
/** Only text bodies are recorded, not pictures or video segments. */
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

  /** Starts recording until the application restarts. */
  start(): void {
    if (this.isRecording) return
    this.isRecording = true
    const send = globalThis.fetch
    globalThis.fetch = async (input, init) => {
      const request = describe(input, init)
      this.write([request, ...this.requests.slice(0, MAX_REQUESTS - 1)])
      const add = (fields: Partial<NetworkRequest>) =>
        this.write(this.requests.map(known => (known.id === request.id ? { ...known, ...fields } : known)))
      const getDuration = () => ({ durationMs: Date.now() - request.startedAt })
      try {
        const response = await send(input, init)
        add({ status: response.status, ...getDuration() })
        if (READABLE.test(response.headers.get('content-type') ?? ''))
          response
            .clone()
            .text()
            .then(text => add({ responseBody: toRecord(text) }))
            // The caller aborted the request.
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
