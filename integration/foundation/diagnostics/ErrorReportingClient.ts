import { maskSecrets } from '../privacy/mask'

export interface ReportingTransaction {
  finish(): void
}

export interface ReportingScope {
  /** What happens from now on belongs to the transaction. */
  setSpan(transaction: ReportingTransaction): void
  setTag(name: string, value: string): void
}

/** What an error-reporting service must offer. */
export interface ErrorReportingClient {
  captureException(error: unknown, context?: { extra?: Record<string, unknown> }): void
  setUser(user: Record<string, unknown> | null): void
  startTransaction(options: { name: string }): ReportingTransaction
  configureScope(change: (scope: ReportingScope) => void): void
}

/** Reports to the console: needs no account. `sentryDebugLog.init` installs it. */
export const createConsoleReporter = (): ErrorReportingClient => {
  const tags: Record<string, string> = {}
  return {
    captureException: (error, { extra } = {}) => console.error('Error report', maskSecrets({ error, extra, tags })),
    setUser: user => {
      tags.user = String(user?.id ?? '')
    },
    startTransaction: ({ name }) => {
      const start = Date.now()
      return { finish: () => console.info(`${name} took ${Date.now() - start} ms`, { ...tags }) }
    },
    configureScope: change =>
      change({
        setSpan: () => {},
        setTag: (name, value) => {
          tags[name] = value
        },
      }),
  }
}
