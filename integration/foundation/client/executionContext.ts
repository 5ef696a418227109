type Names = readonly string[]

/** Names of the calls that run at this moment, outermost first. They follow the asynchronous work of a call. */
export interface ExecutionContext {
  names(): Names
  run<R>(name: string, task: () => R): R
}

interface NodeHost {
  getBuiltinModule?(name: 'node:async_hooks'): typeof import('node:async_hooks')
}

const createNodeContext = ({ AsyncLocalStorage }: typeof import('node:async_hooks')): ExecutionContext => {
  const storage = new AsyncLocalStorage<Names>()
  const names = () => storage.getStore() ?? []
  return { names, run: (name, task) => storage.run([...names(), name], task) }
}

/**
 * Follows promises and timers by wrapping the host's. On devices `await` is compiled to promises; in a browser
 * it is native and drops the names, which then only mark what is requested before the first `await`.
 */
export const createPromiseContext = (): ExecutionContext => {
  let current: Names = []

  const within = <R>(names: Names, task: () => R): R => {
    const outer = current
    current = names
    try {
      return task()
    } finally {
      current = outer
    }
  }

  const keep = <T>(callback: T): T => {
    const names = current
    if (typeof callback !== 'function' || names.length === 0) return callback
    return ((...args: unknown[]) => within(names, () => callback(...args))) as T
  }

  const { then } = Promise.prototype
  Object.defineProperty(Promise.prototype, 'then', {
    configurable: true,
    writable: true,
    value(this: Promise<unknown>, onFulfilled: unknown, onRejected: unknown) {
      return then.call(this, keep(onFulfilled) as never, keep(onRejected) as never)
    },
  })
  const { setTimeout: startTimer } = globalThis
  globalThis.setTimeout = Object.assign(
    ((callback: () => void, ...rest: []) => startTimer(keep(callback), ...rest)) as typeof setTimeout,
    startTimer,
  )

  return { names: () => current, run: (name, task) => within([...current, name], task) }
}

export const createExecutionContext = (): ExecutionContext => {
  const host = (globalThis as { process?: NodeHost }).process
  const hooks = host?.getBuiltinModule?.('node:async_hooks')
  return hooks ? createNodeContext(hooks) : createPromiseContext()
}
