import type { STORE_TABLE } from './storeTable'

export type StoreTable = typeof STORE_TABLE
export type Stores = { readonly [Token in keyof StoreTable]: InstanceType<StoreTable[Token]> }

interface StoreClass<T = unknown> {
  new (): T
  name: string
  /** Built anew at each resolution, instead of once for the whole process. */
  transient?: boolean
}

/**
 * The stores of `storeTable.ts` by token, each built when it is first read. Read them at the moment of use: a store
 * that is read in a constructor must not read back the one that is being built.
 */
export const stores = {} as Stores

const tokens = new Map<StoreClass, keyof Stores>()

/** The application's one handle on the layer. */
export let appStore: Stores['appStore']

export type StandIns = { [Token in keyof Stores]?: StoreClass }

/** Forgets all instances. The layer's index calls this once; tests call `freshStores`. */
export const installStores = (table: Record<keyof Stores, StoreClass>, standIns: StandIns = {}) => {
  tokens.clear()
  for (const [token, Class] of Object.entries(table) as [keyof Stores, StoreClass][]) {
    let instance: unknown
    const get = () => {
      if (Class.transient || !instance) instance = new (standIns[token] ?? Class)()
      return instance
    }
    tokens.set(Class, token)
    Object.defineProperty(stores, token, { get, configurable: true })
  }
  appStore = stores.appStore
}

/** By token or by class; both give the same instance. */
export function resolveStore<Token extends keyof Stores>(token: Token): Stores[Token]
export function resolveStore<T>(Class: StoreClass<T>): T
export function resolveStore(key: keyof Stores | StoreClass) {
  const token = typeof key === 'string' ? key : tokens.get(key)
  if (token && Object.hasOwn(stores, token)) return stores[token]
  throw new Error(`${typeof key === 'string' ? key : key.name} is not registered as a store`)
}
