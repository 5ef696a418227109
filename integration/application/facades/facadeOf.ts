import { action } from 'mobx'
import { resolveStore } from '../../container'

type AnyFunction = (...args: never[]) => unknown

type Async<Method> = Method extends (...args: infer Args) => infer Result
  ? (...args: Args) => Promise<Awaited<Result>>
  : never

interface Members<Field, Query, Operation, AsyncOperation> {
  /** Read from the store at every access. */
  fields?: readonly Field[]
  /** Methods that only read. They are no actions, so a view tracks what they read. */
  queries?: readonly Query[]
  operations?: readonly Operation[]
  /** Always answer with a promise, also when the store's method throws or returns at once. */
  asyncOperations?: readonly AsyncOperation[]
}

/** Not `async`: a second promise around a guarded call would reject unhandled when nobody awaits it. */
export const toPromise = <T>(call: () => T): Promise<Awaited<T>> => {
  try {
    return Promise.resolve(call())
  } catch (error) {
    return Promise.reject(error)
  }
}

/** The base class of a facade: it forwards the named members of a store. Its methods work without their `this`. */
export const facadeOf = <
  Store extends object,
  Field extends keyof Store = never,
  Query extends keyof Store = never,
  Operation extends keyof Store = never,
  AsyncOperation extends keyof Store = never,
>(
  Class: new () => Store,
  {
    fields = [],
    queries = [],
    operations = [],
    asyncOperations = [],
  }: Members<Field, Query, Operation, AsyncOperation>,
) => {
  const call = (name: keyof Store, args: never[]) => {
    const store = resolveStore(Class)
    return (store[name] as AnyFunction).apply(store, args)
  }

  class Facade {}
  const define = (name: PropertyKey, descriptor: PropertyDescriptor) =>
    Object.defineProperty(Facade.prototype, name, { configurable: true, ...descriptor })
  const defineMethod = (name: PropertyKey, value: AnyFunction) => define(name, { value, writable: true })

  define('originalStore', { get: () => resolveStore(Class) })
  for (const name of fields) define(name, { get: () => resolveStore(Class)[name] })
  for (const name of queries) defineMethod(name, (...args) => call(name, args))
  for (const name of operations)
    defineMethod(
      name,
      action((...args) => call(name, args)),
    )
  for (const name of asyncOperations)
    defineMethod(
      name,
      action((...args) => toPromise(() => call(name, args))),
    )

  return Facade as new () => { readonly originalStore: Store } & Readonly<Pick<Store, Field | Query | Operation>> & {
      readonly [Name in AsyncOperation]: Async<Store[Name]>
    }
}
