import type * as catalogue from '../types'
import { findInCatalogue, typesMappingStorage } from './registry'

/** Every object type and enumeration of the catalogue, by name. A type-only import: nothing is loaded. */
export type Catalogue = typeof catalogue
export type CatalogueName = keyof Catalogue & string

/**
 * c constant, s string, n number, en numeric enumeration, b boolean, es string enumeration,
 * o object, a array, m map, d date, f file, v void (an empty reply).
 */
export type Kind = 'c' | 's' | 'n' | 'en' | 'b' | 'es' | 'o' | 'a' | 'm' | 'd' | 'f' | 'v'

/** How one property is serialised. `Name` stays a literal here and is resolved only where a value's type is needed. */
export class Property<K extends Kind = Kind, Name extends string = string, ReadOnly extends boolean = boolean> {
  readonly type: K
  /** The declared object, element or enumeration type. */
  readonly subType?: Name
  /** Set by the service only: read from replies, never sent. */
  readonly readOnly?: ReadOnly
  /** The value of a constant. */
  readonly default?: string

  constructor(type: K, subType?: Name, readOnly?: ReadOnly, constant?: string) {
    this.type = type
    this.subType = subType
    this.readOnly = readOnly
    this.default = constant
  }

  /** The class, or the enumeration. */
  get subTypeConstructor() {
    const name = this.subType ?? ''
    return typesMappingStorage.get(name) ?? findInCatalogue(name)
  }
}

export type Properties = Readonly<Record<string, Property>>

export const s = new Property<'s', never, false>('s')
export const n = new Property<'n', never, false>('n')
export const b = new Property<'b', never, false>('b')
/** A boolean that is false when not given. */
export const off = new Property<'b', never, false>('b')
/** A file to upload; never part of a request body. */
export const f = new Property<'f', never, false>('f')
/** An empty reply. */
export const v = new Property<'v', never, false>('v')
/** A constant string, fixed by the class. */
export const c = (text: string) => new Property<'c', never, false>('c', undefined, undefined, text)

/** A value of a string enumeration. */
export const e = <N extends CatalogueName>(name: N) => new Property<'es', N, false>('es', name)
export const o = <N extends CatalogueName>(name: N) => new Property<'o', N, false>('o', name)
/** An array; it starts empty. */
export const a = <N extends CatalogueName>(name: N) => new Property<'a', N, false>('a', name)
/** A map from strings to objects. */
export const m = <N extends CatalogueName>(name: N) => new Property<'m', N, false>('m', name)
/** Set by the service only. */
export const ro = <K extends Kind, N extends string>(property: Property<K, N, false>) =>
  new Property<K, N, true>(property.type, property.subType, true)

// Inferred from the prototype: inferring from the constructor makes types that refer to each other circular.
type InstanceOf<N> = N extends CatalogueName
  ? Catalogue[N] extends { prototype: infer Instance }
    ? Instance
    : never
  : never

type MemberOf<N> = N extends CatalogueName ? Catalogue[N][keyof Catalogue[N]] : never

/** An enumeration's members or their string values; any string where the enumeration has no members. */
type TextOf<N> = [MemberOf<N>] extends [never] ? string : MemberOf<N> | `${MemberOf<N> & string}`

/** The static type of a property's value. An enumeration takes the member or its string value. */
export type ValueOf<P> =
  P extends Property<infer K, infer N, boolean>
    ? K extends 's' | 'c'
      ? string
      : K extends 'n' | 'en'
        ? number
        : K extends 'b'
          ? boolean
          : K extends 'es'
            ? TextOf<N>
            : K extends 'o'
              ? InstanceOf<N>
              : K extends 'a'
                ? InstanceOf<N>[]
                : K extends 'm'
                  ? Record<string, InstanceOf<N>>
                  : K extends 'd'
                    ? Date
                    : K extends 'f'
                      ? FormData
                      : undefined
    : never

type ArrayKeys<T> = { [K in keyof T]: T[K] extends Property<'a'> ? K : never }[keyof T]
type ReadOnlyKeys<T> = { [K in keyof T]: T[K] extends Property<Kind, string, true> ? K : never }[keyof T]

/** The fields that a property table gives an instance. */
export type Fields<T extends Properties> = {
  [K in ArrayKeys<T>]: ValueOf<T[K]>
} & {
  readonly [K in Exclude<ReadOnlyKeys<T>, ArrayKeys<T>>]?: ValueOf<T[K]>
} & {
  [K in Exclude<keyof T, ReadOnlyKeys<T> | ArrayKeys<T>>]?: ValueOf<T[K]>
}

/** The fields that a caller may give at construction; null asks the service to clear one. */
export type Initial<T extends Properties> = { [K in keyof T]?: ValueOf<T[K]> | null }
