/*
 * Keeps one error-reporting client in a static field, so `init` on an instance installs it for the
 * whole class; until then `updateSentryUser` throws instead of dropping the user.
 */
import type { ErrorReportingClient } from './ErrorReportingClient'

/** Holds the error-reporting client that a host application installs. */
export class SentryDebugLog {
  static sentryInstance?: ErrorReportingClient

  static updateSentryUser(user: Record<string, unknown> | null) {
    if (!SentryDebugLog.sentryInstance) throw new Error('No error-reporting client is installed')
    SentryDebugLog.sentryInstance.setUser(user)
  }

  init(client: ErrorReportingClient) {
    SentryDebugLog.sentryInstance = client
  }
}

export const sentryDebugLog = new SentryDebugLog()
