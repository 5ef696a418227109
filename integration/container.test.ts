import { expect, it } from 'vitest'
import { Analytics } from './analytics/Analytics'
import { registerStore, resolveStore, type Stores, stores } from './container'
import { ErrorStore } from './errors/ErrorStore'

it('gives one instance by token and by class, but a new one of what is registered as fresh', () => {
  expect(resolveStore(ErrorStore)).toBe(stores.errorStore)
  expect(stores.errorStore).toBe(stores.errorStore)
  expect(stores.analytics).toBeInstanceOf(Analytics)
  expect(stores.analytics).not.toBe(resolveStore(Analytics))
})

it('lets stores refer to each other, each read when it is needed', () => {
  const register = registerStore as (token: string, Class: new (stores: never) => unknown) => void
  class Left {
    readonly #stores: { right: Right }
    constructor(peers: Stores & { right: Right }) {
      this.#stores = peers
    }
    get right() {
      return this.#stores.right
    }
  }
  class Right {
    readonly left: Left
    constructor({ left }: { left: Left }) {
      this.left = left
    }
  }
  register('left', Left)
  register('right', Right)
  const left = resolveStore(Left)
  expect(left.right.left).toBe(left)
})

it('refuses a class that nobody registered', () => {
  expect(() => resolveStore(class Unknown {})).toThrow('Unknown is not registered as a store')
})
