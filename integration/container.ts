import { asClass, createContainer } from 'awilix'

/**
 * Every store by its token. A store's own file adds its line and registers the class:
 *
 *     declare module '../container' {
 *       interface Stores { userStore: UserStore }
 *     }
 *     registerStore('userStore', UserStore)
 */
// biome-ignore lint/suspicious/noEmptyInterface: the stores fill it.
export interface Stores {}

type StoreClass<T = unknown> = new (stores: never) => T

const container = createContainer<Stores>()
const tokens = new Map<StoreClass, keyof Stores>()

/**
 * The stores, each built when it is first read. Read them at the moment of use, also in constructors:
 * what one store reads while it is built must not read that store back.
 */
export const stores: Stores = container.cradle

interface RegistrationOptions {
  /** A new instance at each resolution, instead of one for the whole process. */
  fresh?: boolean
}

/**
 * The constructor gets all stores, or as much of them as it declares. Keep them in a `#private` field:
 * to walk through the fields of a store, as logging does, would otherwise build every other store.
 */
export const registerStore = <K extends keyof Stores>(
  token: K,
  Class: StoreClass<Stores[K]>,
  { fresh = false }: RegistrationOptions = {},
) => {
  container.register(
    token,
    asClass(Class as new (stores: Stores) => Stores[K], { lifetime: fresh ? 'TRANSIENT' : 'SINGLETON' }),
  )
  tokens.set(Class, token)
}

/** By class, for callers that have it at hand; the same instance as its token gives. */
export const resolveStore = <T>(Class: StoreClass<T>): T => {
  const token = tokens.get(Class)
  if (!token) throw new Error(`${Class.name} is not registered as a store`)
  return container.resolve<T>(token)
}
