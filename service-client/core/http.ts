import { Observable } from 'rxjs'
import { parseReply } from './parseReply'
import { type Clocks, readClocks } from './serviceTime'

export interface HttpRequest {
  url: string
  method?: string
  headers?: Record<string, string>
  /** An object is sent as JSON, a string unchanged. */
  body?: object | string
  /** "omit" sends no cookies. */
  credentials?: RequestCredentials
}

export interface HttpReply {
  status: number
  statusText: string
  text: string
  /** `text` parsed as JSON; undefined when it isn't JSON. */
  response?: unknown
  /** What the reply says about the time. Only the service's own is to be believed. */
  time?: { header: string | null | undefined; sentAt: Clocks }
}

const parseJson = (text: string): unknown => {
  try {
    return parseReply(text)
  } catch {
    return undefined
  }
}

/**
 * One HTTP request: any status is a reply, only a lost connection is an error.
 * Sent at each subscription, and aborted by unsubscribing.
 */
export const httpRequest = ({ url, method = 'POST', headers, body, credentials }: HttpRequest) =>
  new Observable<HttpReply>(subscriber => {
    const controller = new AbortController()
    let hasEnded = false
    const send = async () => {
      const sentAt = readClocks()
      const reply = await fetch(url, {
        method: method.toUpperCase(),
        headers,
        credentials,
        body: body === undefined || typeof body === 'string' ? body : JSON.stringify(body),
        signal: controller.signal,
      })
      const text = await reply.text()
      hasEnded = true
      const time = { header: reply.headers?.get('date'), sentAt }
      return { status: reply.status, statusText: reply.statusText, text, response: parseJson(text), time }
    }
    send().then(
      reply => {
        subscriber.next(reply)
        subscriber.complete()
      },
      error => subscriber.error(error),
    )
    return () => {
      // Aborting builds an error and fires an event, even when nothing is left to abort.
      if (!hasEnded) controller.abort()
    }
  })
