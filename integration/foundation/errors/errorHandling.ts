import { runInAction } from 'mobx'
import { stores } from '../../container'
import { NETWORK_ERROR } from '../constants/errorCodes'
import { maskSecrets, maskText } from '../privacy/mask'
import { type ApiErrorEntry, ErrorPriority } from './ErrorStore'
import { isExpiredSessionCode } from './expiredSession'

export interface ErrorHandlingOptions {
  type?: ErrorPriority
  /** The method only reads, so its failed call may wait and be repeated. Any other fails its caller at once. */
  reads?: boolean
  /** The method changes something, and its own screen says when that fails: nothing covers what the viewer watches. */
  isToldByScreen?: boolean
  /** Retries of the call are not counted. */
  skipRetry?: boolean
  /** Runs on the instance whose method failed, before anything else. */
  // biome-ignore lint/suspicious/noExplicitAny: a store hands in its own function, which takes its own instance.
  callback?: (error: any, instance: any) => void
  /** Replace the names under which the failure is recorded. */
  aliasMethod?: string
  aliasModule?: string
}

export interface CatchOptions extends ErrorHandlingOptions {
  /** `callback` is only called for errors of this class. */
  Error: abstract new (
    ...args: never[]
  ) => unknown
}

// biome-ignore lint/suspicious/noExplicitAny: stands for the method of any store.
type Method = (this: object, ...args: any[]) => unknown

interface Failure {
  name?: string
  message?: string
  code?: number | string
  httpStatus?: number
  status?: number
}

/** Some failures are thrown as plain strings. */
const toFailure = (error: unknown): Failure =>
  typeof error === 'object' && error !== null ? error : { message: String(error) }

/** The code that selects the viewer's error page. The HTTP status takes precedence. */
const entryCodeOf = ({ httpStatus, code, status }: Failure) =>
  httpStatus || code || (status === 0 ? NETWORK_ERROR : status)

const moduleNameOf = (instance: object) => {
  const Class = (typeof instance === 'function' ? instance : instance.constructor) as {
    moduleName?: string
    name: string
  }
  return Class.moduleName ?? Class.name
}

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function'

interface GuardedCall {
  instance: object
  methodName: string
  /** The method with the call's own arguments; a retry runs it again. */
  attempt: () => unknown
  /** Settle the caller's promise. */
  resolve: (value?: unknown) => void
  reject: () => void
}

/** Keeps a failed call in the error store until the viewer retries or cancels. */
const handleFailure = (call: GuardedCall, options: CatchOptions, firstError: unknown) => {
  const { instance, attempt, resolve, reject } = call
  const { type = ErrorPriority.medium, skipRetry = false } = options
  const store = stores.errorStore
  const id = Math.random()
  const moduleName = options.aliasModule ?? moduleNameOf(instance)
  const actionName = `${moduleName}.${options.aliasMethod ?? call.methodName}`
  let repeating: Promise<void> | undefined
  let isCancelled = false

  const notify = (error: unknown) => {
    try {
      if (error instanceof options.Error) options.callback?.call(instance, error, instance)
    } catch (failure) {
      // The caller still waits for this error to be dealt with.
      console.error(maskSecrets(failure))
    }
  }

  const record = (error: unknown) => {
    notify(error)
    const failure = toFailure(error)
    if (type === ErrorPriority.low) {
      console.warn(`ERROR CODE: ${failure.code}, ERROR MESSAGE: ${maskText(String(failure.message))} `)
      return resolve()
    }
    // A guarded call inside this one has had its own entry: the viewer is not asked twice.
    if (error === undefined) {
      store.setRetrying(false)
      store.clearApiError(id)
      return reject()
    }
    const retryAttempts = skipRetry ? 0 : (store.innerApiError?.get(id)?.retryAttempts ?? 0) + 1
    const entry: ApiErrorEntry = {
      id,
      actionName,
      moduleName,
      title: failure.name,
      code: entryCodeOf(failure),
      message: failure.message && maskText(String(failure.message)),
      error,
      type,
      reads: options.reads ?? false,
      isToldByScreen: options.isToldByScreen ?? false,
      onRetry: () => {
        repeating ??= repeat(error)
        return repeating
      },
      onCancel: () => {
        isCancelled = true
        reject()
        store.clearAllApiError()
      },
      retryAttempts,
      onRemoved: () => {
        if (!repeating) reject()
      },
    }
    store.addApiError(entry)
    // The viewer may never see this entry, so its caller must not wait for a retry.
    if (isExpiredSessionCode(entry.code)) reject()
  }

  const repeat = async (error: unknown) => {
    console.warn('Retry call', id, maskSecrets(error))
    store.setRetrying(true)
    try {
      // As an action, whatever else decorates the method. A promise also catches what it throws at once.
      const value = await new Promise(answer => answer(runInAction(attempt)))
      repeating = undefined
      store.setRetrying(false)
      resolve(value)
      store.clearApiError(id)
    } catch (repeated) {
      repeating = undefined
      // Nobody waits any more for what was cancelled meanwhile.
      if (!isCancelled) record(repeated)
    }
  }

  record(firstError)
}

/**
 * Decorates a store method. Its failure doesn't reach the caller but the error store, and the caller's result
 * waits: a successful retry resolves it; a cancel, or any other removal of the entry, rejects it with `undefined`.
 * Only a failure of low priority resolves with no value. Fields and getters stay as they are.
 */
export const Catch =
  (options: CatchOptions) =>
  <T>(member: T, context: ClassMemberDecoratorContext): T => {
    if (context.kind !== 'method') return member
    const method = member as Method
    const methodName = String(context.name)

    return function (this: object, ...args: unknown[]) {
      const attempt = () => method.apply(this, args)
      const answerLater = (start: (call: GuardedCall) => void) => {
        const answer = new Promise<unknown>((resolve, reject) =>
          start({ instance: this, methodName, attempt, resolve, reject }),
        )
        // Not every caller awaits the result, and the error store has already reported the failure.
        answer.catch(() => {})
        return answer
      }

      stores.errorStore.clearApiErrorsByLevel(ErrorPriority.medium)
      try {
        const result = attempt()
        if (!isPromise(result)) return result
        return answerLater(call => result.then(call.resolve, error => handleFailure(call, options, error)))
      } catch (error) {
        return answerLater(call => handleFailure(call, options, error))
      }
    } as T
  }

/** `Catch` for every kind of error. */
export const errorHandling = (options: ErrorHandlingOptions = {}) => Catch({ ...options, Error })
