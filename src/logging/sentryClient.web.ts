import { AppState } from 'react-native'
import type { StartReporting } from './sentry'

interface StackFrame {
  function: string | undefined
  filename: string
  lineno: number
  colno: number
}

// "at name (file:line:column)" or "name@file:line:column".
const STACK_LINE = /^\s*(?:at )?(?:(.*?)(?:@| \())?(?:address at )?([^\s()@]+):(\d+):(\d+)\)?$/

/** The service wants the innermost call last. */
export const parseStack = (stack = ''): StackFrame[] =>
  stack
    .split('\n')
    .flatMap(line => {
      const [, name, filename, lineno, colno] = STACK_LINE.exec(line) ?? []
      return filename ? [{ function: name || undefined, filename, lineno: Number(lineno), colno: Number(colno) }] : []
    })
    .reverse()

const describe = (error: unknown) =>
  error instanceof Error
    ? { type: error.name, value: error.message, stacktrace: { frames: parseStack(error.stack) } }
    : { type: 'Error', value: typeof error === 'string' ? error : JSON.stringify(error) }

const createId = (): string => Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('')

/** "https://KEY@HOST/PROJECT", with a path before the project where the service has one. */
const getEnvelopeAddress = (dsn: string): string => {
  const [, scheme, key, host, project] = /^(https?:\/\/)([\da-f]+)@(.+)\/(\d+)$/.exec(dsn) ?? []
  if (!project) throw new Error('SENTRY_DSN is no address of an error-reporting project')
  return `${scheme}${host}/api/${project}/envelope/?sentry_version=7&sentry_key=${key}`
}

/**
 * A minimal client: the ready-made ones would add half to the bundle's size. It sends errors and the start and end of
 * sessions, each as an envelope of three JSON lines: header, item type and payload.
 */
export const startSentryClient: StartReporting = ({ dsn, environment, release }) => {
  const address = getEnvelopeAddress(dsn)

  const send = (type: 'event' | 'session', content: Record<string, unknown>): void => {
    const lines = [{ event_id: content.event_id, sent_at: new Date() }, { type }, content]
    // A report that can't be sent is dropped.
    fetch(address, { method: 'POST', body: lines.map(line => JSON.stringify(line)).join('\n') }).catch(() => {})
  }

  const startSession = () => {
    const session = { sid: createId(), started: new Date(), errors: 0, attrs: { environment, release } }
    send('session', { ...session, init: true, status: 'ok', timestamp: new Date() })
    return session
  }

  let session: ReturnType<typeof startSession> | undefined = startSession()
  AppState.addEventListener('change', state => {
    if (state === 'active') session ??= startSession()
    if (state !== 'background' || !session) return
    send('session', { ...session, status: 'exited', timestamp: new Date() })
    session = undefined
  })

  return {
    captureException: (error, { extra } = {}) => {
      if (session) session.errors++
      send('event', {
        event_id: createId(),
        timestamp: new Date(),
        platform: 'javascript',
        level: 'error',
        environment,
        release,
        exception: { values: [describe(error)] },
        extra,
      })
    },
  }
}
