import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { describe, expect, it } from 'vitest'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { typesMappingStorage } from '../core/registry'
import * as catalogue from '.'

const exported: Record<string, unknown> = catalogue
const isType = (value: unknown) => typeof value === 'function' && value.prototype instanceof RevudaObjectBase

describe('the catalogue of types', () => {
  it('exports every family, and no name twice', async () => {
    const families = readdirSync(import.meta.dirname).filter(file => /^(?!index)\w+\.ts$/.test(file))
    const modules = await Promise.all(families.map(file => import(join(import.meta.dirname, file))))
    // A name that two families export would silently be missing from the index.
    const names = modules.flatMap(family => Object.keys(family))
    expect(Object.keys(exported).sort()).toEqual(names.sort())
  })

  it('registers every type under its own name', () => {
    const types = Object.entries(exported).filter(([, value]) => isType(value))
    expect(Object.fromEntries(typesMappingStorage)).toEqual(Object.fromEntries(types))
    for (const [name, Type] of typesMappingStorage) expect(new Type().getTypeName()).toBe(name)
  })

  it('refers to types as objects and to enumerations as texts', () => {
    const wrong = [...typesMappingStorage].flatMap(([name, Type]) =>
      Object.entries(new Type()._getMetadata().properties)
        .filter(([, { subType }]) => subType)
        .filter(([, { type, subType = '' }]) => !exported[subType] || isType(exported[subType]) === (type === 'es'))
        .map(([field]) => `${name}.${field}`),
    )
    expect(wrong).toEqual([])
  })
})
