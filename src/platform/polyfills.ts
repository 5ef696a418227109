import { getRandomBytes } from './randomBytes'

// The devices' JavaScript engine lacks toSorted, which the compiler's library allows.
if (!Array.prototype.toSorted) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    value<Item>(this: Item[], compare?: (a: Item, b: Item) => number): Item[] {
      return [...this].sort(compare)
    },
    writable: true,
    configurable: true,
  })
}

// It also lacks `crypto`. The integration layer needs no more of it than this.
globalThis.crypto ??= {
  getRandomValues: (array: Uint8Array) => {
    array.set(getRandomBytes(array.length))
    return array
  },
} as Crypto
