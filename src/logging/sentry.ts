import type { ErrorReportingClient } from '@integration'
import { maskSecrets } from '@integration'
import { config } from '@/config/config'
import { settings } from '@/config/settings'
import { startSentryClient } from './sentryClient'

export interface ReportingOptions {
  dsn: string
  environment: string
  release: string
}

type ReportingClient = Pick<ErrorReportingClient, 'captureException'>

/** Starts the client of an error-reporting service and its tracking of sessions. */
export type StartReporting = (options: ReportingOptions) => ReportingClient

const getPayload = (error: unknown): object | undefined => {
  const payload = typeof error === 'object' && error !== null && 'payload' in error ? error.payload : undefined
  return typeof payload === 'object' && payload !== null ? payload : undefined
}

/** Reports errors to the service at the address; without an address it does nothing. */
export const createSentry = (dsn: string | undefined, startClient: StartReporting) => {
  let client: ReportingClient | undefined
  /** Errors captured before `init`, such as a wrong build setting; they are reported once the client has started. */
  let early: unknown[] | undefined = dsn ? [] : undefined

  const captureException = (error: unknown): void => {
    early?.push(error)
    const reported = error ?? new Error('Trying to capture undefined error')
    const extra = maskSecrets(getPayload(error)) as Record<string, unknown> | undefined
    client?.captureException(maskSecrets(reported), { extra })
  }

  return {
    /** Called at every start-up attempt; only the first call starts the client. */
    init(environment: string): void {
      if (!dsn || !early) return
      const errors = early
      early = undefined
      try {
        client = startClient({ dsn, environment, release: config.APP_VERSION })
      } catch {
        // The application runs on without error reporting.
      }
      errors.forEach(captureException)
    },

    captureException,
  }
}

export const sentry = createSentry(config.IS_SENTRY_ENABLED ? settings.SENTRY_DSN : undefined, startSentryClient)
