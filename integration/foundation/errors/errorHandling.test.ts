import { actionBound, autorun, observable } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaAPIException } from '../../../service-client'
import { freshStores } from '../../testing/freshStores'
import { ToastStatus } from '../toasts/ToastStore'
import { toast } from '../toasts/toast'
import { assertPresence } from './assertPresence'
import { type ApiErrorEntry, ErrorPriority } from './ErrorStore'
import { errorHandling } from './errorHandling'
import { QelError } from './QelError'

const { errorStore, toastStore } = freshStores()
const entries = () => [...(errorStore.innerApiError?.values() ?? [])]
const onlyEntry = () => {
  expect(entries()).toHaveLength(1)
  return entries()[0] as ApiErrorEntry
}

/** Fails as long as `failures` holds something. */
class Films {
  static moduleName = 'FilmStore'
  failures: unknown[] = []
  seen: unknown[] = []
  callback = vi.fn()
  @observable accessor loaded = 0

  private attempt(value: string) {
    if (this.failures.length > 0) throw this.failures.shift()
    return value
  }

  @actionBound
  @errorHandling()
  async load(value: string, page = 1) {
    this.seen.push(page)
    await Promise.resolve()
    return this.attempt(value)
  }

  @errorHandling({ type: ErrorPriority.high })
  async start(value: string) {
    return this.attempt(value)
  }

  @errorHandling()
  async startAll(value: string) {
    return this.start(value)
  }

  @errorHandling({ type: ErrorPriority.low })
  async startSome(value: string) {
    return this.start(value)
  }

  @errorHandling({
    type: ErrorPriority.low,
    callback: (error, films: Films) => films.callback(error),
  })
  async refresh(value: string) {
    return this.attempt(value)
  }

  @errorHandling({ skipRetry: true, aliasMethod: 'alias', aliasModule: 'Other' })
  count(value: string) {
    return this.attempt(value)
  }

  @errorHandling()
  @toast('rename')
  async rename(value: string) {
    return this.attempt(value)
  }

  @errorHandling()
  @toast('rename')
  async loadAndRename(value: string) {
    await this.load(value)
  }

  @errorHandling()
  field = (value: string) => this.attempt(value)
}

/** What a caller holds: "waiting" until the call is settled. */
const watch = (call: unknown) => {
  const outcome: { state: string; value?: unknown } = { state: 'waiting' }
  Promise.resolve(call).then(
    value => Object.assign(outcome, { state: 'resolved', value }),
    value => Object.assign(outcome, { state: 'rejected', value }),
  )
  return outcome
}
const settle = () => new Promise(resolve => setImmediate(resolve))

let films: Films
beforeEach(() => {
  films = new Films()
  vi.spyOn(console, 'warn').mockReturnValue()
})
afterEach(() => {
  errorStore.clearAllApiError()
  toastStore.clearAll()
  vi.restoreAllMocks()
})

describe('errorHandling', () => {
  it('keeps the caller waiting until a retry succeeds, and runs it with the same arguments', async () => {
    films.failures = [new QelError('first', 7), new QelError('second', 7)]
    const call = watch(films.load('film'))
    await settle()
    const first = onlyEntry()
    expect(first).toMatchObject({
      actionName: 'FilmStore.load',
      moduleName: 'FilmStore',
      title: 'Error',
      code: 7,
      message: 'first',
      type: 'medium',
      retryAttempts: 1,
    })

    const retrying = first.onRetry()
    expect(errorStore.isRetrying).toBe(true)
    await retrying
    expect(onlyEntry()).toMatchObject({ id: first.id, message: 'second', retryAttempts: 2 })
    expect(errorStore.isRetrying).toBe(false)
    expect(call.state).toBe('waiting')

    await onlyEntry().onRetry()
    expect(errorStore.innerApiError).toBeNull()
    expect(errorStore.isRetrying).toBe(false)
    expect(call).toEqual({ state: 'resolved', value: 'film' })
    expect(films.seen).toEqual([1, 1, 1])
  })

  it('fails every caller whose entry is displaced, dropped or cancelled', async () => {
    films.failures = ['one', 'two']
    const other = watch(films.start('a'))
    await settle()
    const cancelled = watch(films.load('b'))
    await settle()
    // The medium failure has displaced the high one.
    expect(other).toEqual({ state: 'rejected', value: undefined })

    films.failures = ['three']
    const high = watch(films.start('c'))
    await settle()
    // The fresh call has dropped the medium failure.
    expect(cancelled).toEqual({ state: 'rejected', value: undefined })
    onlyEntry().onCancel()
    await settle()
    expect(high).toEqual({ state: 'rejected', value: undefined })
    expect(errorStore.innerApiError).toBeNull()
  })

  it.each([
    ['by id', (id: number) => errorStore.clearApiError(id)],
    ['by priority', () => errorStore.clearApiErrorsByLevel()],
    ['with all others', () => errorStore.clearAllApiError()],
    ['by a fresh call of another store', () => void new Films().refresh('x')],
  ])('fails the caller, also through an outer call, when its entry is removed %s', async (_, remove) => {
    films.failures = ['lost']
    const call = watch(films.loadAndRename('film'))
    await settle()
    remove(onlyEntry().id)
    await settle()
    expect(call.state).toBe('rejected')
    expect(toastStore.list).toMatchObject([{ status: ToastStatus.fail }])
    expect(errorStore.innerApiError).toBeNull()
  })

  it('gives the caller the value of a retry that was running when its entry went', async () => {
    films.failures = ['lost']
    const call = watch(films.load('film'))
    await settle()
    const retrying = onlyEntry().onRetry()
    errorStore.clearAllApiError()
    await retrying
    expect(call).toEqual({ state: 'resolved', value: 'film' })
  })

  it('forgets a retry that was cancelled while it ran', async () => {
    films.failures = ['lost', 'lost again']
    const call = watch(films.load('film'))
    await settle()
    const { onRetry, onCancel } = onlyEntry()
    const retrying = onRetry()
    onCancel()
    await retrying
    expect(call.state).toBe('rejected')
    expect(errorStore.innerApiError).toBeNull()
  })

  it.each([
    { name: 'startAll', state: 'rejected' },
    // Who calls at low priority goes on, whatever happens inside.
    { name: 'startSome', state: 'resolved' },
  ] as const)('asks once when the call inside $name is cancelled, which is then $state', async ({ name, state }) => {
    films.failures = ['lost']
    const call = watch(films[name]('film'))
    await settle()
    onlyEntry().onCancel()
    await settle()
    expect(call.state).toBe(state)
    expect(errorStore.innerApiError).toBeNull()
  })

  it('runs one retry at a time, however often it is asked for', async () => {
    films.failures = ['lost']
    void films.load('film')
    await settle()
    const { onRetry } = onlyEntry()
    await Promise.all([onRetry(), onRetry()])
    expect(films.seen).toHaveLength(2)
  })

  it('only warns of a failure at low priority, and the caller goes on', async () => {
    const error = new RevudaAPIException('no pin 1234 for token=abc', '500')
    films.failures = [error]
    films.callback.mockImplementation(() => expect(console.warn).not.toHaveBeenCalled())
    await expect(films.refresh('x')).resolves.toBeUndefined()
    expect(films.callback).toHaveBeenCalledWith(error)
    expect(console.warn).toHaveBeenCalledWith('ERROR CODE: 500, ERROR MESSAGE: no pin 1234 for token=*** ')
    expect(errorStore.innerApiError).toBeNull()
  })

  it('treats a method without a promise alike', async () => {
    expect(films.count('value')).toBe('value')
    films.failures = ['lost']
    const call = watch(films.count('value'))
    expect(onlyEntry()).toMatchObject({ actionName: 'Other.alias', moduleName: 'Other', retryAttempts: 0 })
    await onlyEntry().onRetry()
    expect(call).toEqual({ state: 'resolved', value: 'value' })
  })

  it('lets an observer cancel at the very moment the failure is recorded', async () => {
    const dispose = autorun(() => errorStore.apiError?.forEach(entry => void entry.onCancel()))
    films.failures = ['lost', 'lost too']
    const calls = [watch(films.load('film')), watch(films.count('film'))]
    await settle()
    expect(calls.map(({ state }) => state)).toEqual(['rejected', 'rejected'])
    dispose()
  })

  it('leaves a field alone', () => {
    films.failures = [new Error('lost')]
    expect(() => films.field('x')).toThrow('lost')
  })

  it('records the toast before the failure, and another for each retry', async () => {
    films.failures = ['lost']
    void films.rename('x')
    await settle()
    expect(toastStore.list).toMatchObject([{ label: 'rename', status: ToastStatus.fail }])
    await onlyEntry().onRetry()
    expect(toastStore.list.map(({ status }) => status)).toEqual([ToastStatus.fail, ToastStatus.success])
  })
})

describe('ErrorStore', () => {
  it.each([
    { error: { httpStatus: 404, code: 3 }, code: 404 },
    { error: { code: 3 }, code: 3 },
    { error: { status: 0 }, code: 'client::request-network-error' },
    { error: { status: 502 }, code: 502 },
    { error: { message: 'none' }, code: undefined },
  ])('takes $code from $error', async ({ error, code }) => {
    films.failures = [error]
    void films.load('x')
    await settle()
    expect(onlyEntry().code).toBe(code)
  })

  it('keeps expired sessions from the viewer', async () => {
    films.failures = [new RevudaAPIException('expired', '500016')]
    void films.start('x')
    await settle()
    expect(onlyEntry()).toMatchObject({ title: 'Error', code: '500016', message: 'expired' })
    expect(errorStore.apiError).toBeNull()
  })

  it('answers false for an unknown id', () => {
    expect(errorStore.clearApiError(5)).toBe(false)
  })
})

describe('assertPresence', () => {
  it('takes 0 and the empty text for values', () => {
    expect(assertPresence(0)).toBe(0)
    expect(assertPresence('')).toBe('')
    expect(() => assertPresence(null)).toThrow('resource is undefined')
    expect(() => assertPresence(undefined, 'no root')).toThrow('no root')
  })
})
