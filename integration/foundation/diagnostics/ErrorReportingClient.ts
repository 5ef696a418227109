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
