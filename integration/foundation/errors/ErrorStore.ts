import { actionBound, computed, observable, observableRef } from 'mobx'
import { hasFailedAfterRenewal, isExpiredSessionCode } from './expiredSession'

/** What the viewer loses by a failure. */
export enum ErrorPriority {
  high = 'high',
  medium = 'medium',
  /** Nothing that the viewer would miss: the failure is only written to the console. */
  low = 'low',
}

/** A failed store call whose caller waits until the viewer retries or cancels. */
export interface ApiErrorEntry {
  id: number
  /** As in "LoginStore.loginOAuthUser". */
  actionName: string
  moduleName: string
  title?: string
  code?: number | string
  message?: string
  error: unknown
  type: ErrorPriority
  reads?: boolean
  isToldByScreen?: boolean
  /** Resolves when the repeated attempt has ended, well or not. */
  onRetry: () => Promise<void>
  /** Drops every pending failure; the caller's result fails. */
  onCancel: () => void
  retryAttempts: number
  retryTimeout?: ReturnType<typeof setTimeout>
  /** The entry left the store: the caller's result fails, unless a running retry succeeds. */
  onRemoved?: () => void
}

type Entries = ReadonlyMap<number, ApiErrorEntry>

/** The failed store calls that are still pending. */
export class ErrorStore {
  static moduleName = 'ErrorStore'

  /** By call id, never empty. */
  @observableRef accessor innerApiError: Entries | null = null
  @observable accessor isRetrying = false

  /** Without expired sessions, as far as the session renewal takes care of them. */
  @computed get apiError(): Entries | null {
    const visible = [...(this.innerApiError ?? [])].filter(
      ([, { code, error }]) => !isExpiredSessionCode(code) || hasFailedAfterRenewal(error),
    )
    return visible.length > 0 ? new Map(visible) : null
  }

  @actionBound setRetrying(isRetrying: boolean) {
    this.isRetrying = isRetrying
  }

  /** Takes the place of an earlier failure of the same call, and of another call's high-priority failure. */
  @actionBound addApiError(entry: ApiErrorEntry) {
    this.isRetrying = false
    const displaced = [...(this.innerApiError?.values() ?? [])].find(
      ({ id, type }) => type === ErrorPriority.high && id !== entry.id,
    )
    const entries = new Map(this.innerApiError).set(entry.id, entry)
    if (displaced) entries.delete(displaced.id)
    this.replace(entries)
  }

  /** False when there is no such entry. */
  @actionBound clearApiError(id: number) {
    if (!this.innerApiError?.has(id)) return false
    const entries = new Map(this.innerApiError)
    entries.delete(id)
    this.replace(entries)
    return undefined
  }

  /** Reads that wait to be repeated stay. */
  @actionBound clearApiErrorsByLevel(level = ErrorPriority.medium) {
    for (const { id, type, reads } of this.innerApiError?.values() ?? [])
      if (type === level && !reads) this.clearApiError(id)
  }

  @actionBound clearAllApiError() {
    this.isRetrying = false
    this.replace(new Map())
  }

  private replace(entries: Entries) {
    const earlier = this.innerApiError
    this.innerApiError = entries.size > 0 ? entries : null
    for (const [id, { retryTimeout, onRemoved }] of earlier ?? []) {
      if (entries.has(id)) continue
      clearTimeout(retryTimeout)
      onRemoved?.()
    }
  }
}
