import { _isComputingDerivation, createAtom, type IAtom } from 'mobx'

/**
 * Base of objects that exist by the thousand while only a few are on screen. Its fields are observable by reference,
 * but a field gets its MobX atom only when an observer first reads it.
 *
 * Don't use MobX decorators in subclasses: each one allocates for every instance, observed or not.
 */
export class LazyObservable<Fields> {
  private values: Partial<Fields> | undefined
  private atoms: Map<PropertyKey, IAtom> | undefined

  protected read<Key extends keyof Fields>(key: Key): Fields[Key] | undefined {
    this.reportObserved(key)
    return this.values?.[key]
  }

  protected write<Key extends keyof Fields>(key: Key, value: Fields[Key] | undefined) {
    if (this.values?.[key] === value) return
    this.values ??= {}
    this.values[key] = value
    this.reportChanged(key)
  }

  protected reportObserved(key: PropertyKey) {
    if (!_isComputingDerivation()) return
    this.atoms ??= new Map()
    const atom = this.atoms.get(key) ?? createAtom(String(key))
    this.atoms.set(key, atom)
    atom.reportObserved()
  }

  protected reportChanged(key: PropertyKey) {
    this.atoms?.get(key)?.reportChanged()
  }

  /** A shallow copy of the same class, without observers. Writing to one doesn't change the other. */
  copy(): this {
    const own = { values: this.values && { ...this.values }, atoms: undefined }
    return Object.assign(Object.create(Object.getPrototypeOf(this)), this, own)
  }
}
