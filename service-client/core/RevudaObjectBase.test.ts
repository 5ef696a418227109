/*
 * Checks how the service's objects are written as requests and read back from replies, each guided
 * by its class's property table. Writing is strict and throws on values of the wrong kind. Reading
 * is lenient: it converts what it can, leaves out what it cannot read and logs a warning for
 * entries it drops or types it does not know. The tests share one spy on console.warn, cleared
 * before each of them, so that warnings can be counted.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { CategoryTreeGetAction } from '../actions/categorytree'
import * as types from '../types'
import { Property } from './properties'
import { RevudaObjectBase, RevudaObjectBaseFactory } from './RevudaObjectBase'

const {
  RevudaBookmark,
  RevudaCategoryItem,
  RevudaHouseholdDevice,
  RevudaLiveAsset,
  RevudaMediaAsset,
  RevudaProgramAsset,
  RevudaStringValue,
  RevudaTranslationToken,
} = types

/**
 * Silences the console as well. mockClear forgets the recorded calls but keeps the silent
 * implementation.
 */
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
beforeEach(() => warn.mockClear())

// biome-ignore lint/suspicious/noExplicitAny: stored records and untyped callers hold anything.
const loose = (value: unknown): any => value

// Null is written under the field's name with '__null' added, which differs from leaving the field
// out. In the dependency case, request indexes count from 0 when set and from 1 when written: 0
// becomes '{1:result:virtualAssetId}', and 1 without a path becomes '{2:result}'. There `userId`
// comes before `position` although it was set second, because the order follows the property
// table.
describe('toRequestObject', () => {
  it.each<{ what: string; object: RevudaObjectBase; request: object }>([
    {
      what: 'the type first, then the fields from the root class down',
      object: new RevudaLiveAsset({ catchUpBuffer: 60, status: true, externalId: 'x', type: 5 }),
      request: { objectType: 'RevudaLiveAsset', type: 5, externalId: 'x', status: true, catchUpBuffer: 60 },
    },
    {
      what: 'texts and numbers as the table says',
      object: new RevudaHouseholdDevice(loose({ udid: 42, brandId: '7' })),
      request: { objectType: 'RevudaHouseholdDevice', udid: '42', brandId: 7 },
    },
    {
      what: 'null as a wish to clear the field, for lists too',
      object: new RevudaCategoryItem({ multilingualName: null, childrenIds: null }),
      request: { objectType: 'RevudaCategoryItem', multilingualName__null: '', childrenIds__null: '' },
    },
    {
      what: 'no empty list and no empty map',
      object: new RevudaCategoryItem({ multilingualName: [], dynamicData: {} }),
      request: { objectType: 'RevudaCategoryItem' },
    },
    {
      what: 'an empty list and an empty map where allowed',
      object: new RevudaCategoryItem({ dynamicData: {} })
        .allowEmptyArray('multilingualName')
        .allowEmptyObject('dynamicData'),
      request: { objectType: 'RevudaCategoryItem', multilingualName: [], dynamicData: {} },
    },
    {
      what: 'lists and maps of objects',
      object: new RevudaCategoryItem({
        multilingualName: [new RevudaTranslationToken({ language: 'eng', value: 'News' })],
        dynamicData: { assetId: new RevudaStringValue({ value: '4' }) },
      }),
      request: {
        objectType: 'RevudaCategoryItem',
        multilingualName: [{ objectType: 'RevudaTranslationToken', language: 'eng', value: 'News' }],
        dynamicData: { assetId: { objectType: 'RevudaStringValue', value: '4' } },
      },
    },
    {
      what: 'no list without any object',
      object: new RevudaCategoryItem(loose({ multilingualName: ['News'] })),
      request: { objectType: 'RevudaCategoryItem' },
    },
    {
      what: 'nothing that only the service sets, nothing unknown, no enumeration value but text',
      object: new RevudaBookmark(loose({ id: '1', userId: '2', colour: 'red', type: 1 })),
      request: { objectType: 'RevudaBookmark', id: '1' },
    },
    {
      what: 'a dependency in place of any value, where only the service sets it too',
      object: new RevudaBookmark({ id: '1', position: 3 }).setDependency(['position', 0, 'virtualAssetId'], {
        property: 'userId',
        request: 1,
      }),
      request: { objectType: 'RevudaBookmark', id: '1', userId: '{2:result}', position: '{1:result:virtualAssetId}' },
    },
    {
      what: 'false where a boolean is false unless given',
      object: new CategoryTreeGetAction({ categoryItemId: 7, filter: undefined }),
      request: { service: 'categorytree', action: 'get', categoryItemId: 7, filter: false },
    },
  ])('writes $what', ({ object, request }) => {
    // Compared as a string, because the key order matters.
    expect(JSON.stringify(object.toRequestObject())).toBe(JSON.stringify(request))
  })

  // A list that mixes objects with other items is refused, whereas the list ['News'], which holds
  // no object at all, is silently omitted in the cases above.
  it.each([
    { field: 'startDate', value: 'soon', message: "failed to parse property. Expected 'startDate to be number" },
    { field: 'tags', value: 'News', message: "failed to parse property. Expected 'tags to be revuda object" },
    { field: 'tags', value: { a: {} }, message: "failed to parse map. Expected all 'tags items to be revuda object" },
    {
      field: 'multilingualName',
      value: 'News',
      message: "failed to parse property. Expected 'multilingualName to be Array",
    },
    {
      field: 'multilingualName',
      value: [new RevudaTranslationToken(), {}],
      message: "failed to parse array. Expected all 'multilingualName items to be revuda object",
    },
  ])('refuses $value as $field', ({ field, value, message }) => {
    expect(() => new RevudaMediaAsset(loose({ [field]: value })).toRequestObject()).toThrow(message)
    // A refusal is logged once in addition to being thrown.
    expect(warn).toHaveBeenCalledOnce()
  })

  // 1600 ms is 1.6 seconds and is written as 2, so writing rounds to the nearest second. Reading
  // takes '2' as 2000 ms and treats 0 as no date. '2 pm' is refused as a whole, although it begins
  // with a number.
  it('counts points in time in whole seconds', () => {
    const property = new Property('d')
    const object = loose(new RevudaObjectBase({ at: new Date(1_600) }))
    expect(object._createRequestPropertyValue('at', property)).toEqual({ status: 'exists', value: 2 })
    expect(object._parseResponseProperty('at', property, { at: '2' })).toEqual(new Date(2_000))
    expect(object._parseResponseProperty('at', property, { at: 0 })).toBeUndefined()
    expect(() => object._parseResponseProperty('at', property, { at: '2 pm' })).toThrow(
      "Expected type date, got type 'string",
    )
  })
})

describe('fromResponseObject', () => {
  // Fills an existing object from the record, so the class is chosen here and not by the record.
  const read = (record: object) => {
    const asset = new RevudaProgramAsset()
    asset.fromResponseObject(record)
    return asset
  }

  // All values in a row must read alike. The text 'true' is not a boolean to the reader, only '1'
  // and '0' are accepted as texts. A text that is no number becomes NaN and not undefined, and a
  // field missing from the table is dropped.
  it.each([
    { field: 'enableCdvr', values: [true, '1', 1], read: true },
    { field: 'enableCdvr', values: [false, '0', 0], read: false },
    { field: 'enableCdvr', values: ['true', null, undefined], read: undefined },
    { field: 'linearAssetId', values: ['12', 12], read: 12 },
    { field: 'linearAssetId', values: ['twelve'], read: Number.NaN },
    { field: 'epgId', values: ['12', 12], read: '12' },
    { field: 'colour', values: ['unknown'], read: undefined },
  ])('reads $values of $field as $read', ({ field, values, read: expected }) => {
    for (const value of values) expect(loose(read({ [field]: value }))[field]).toEqual(expected)
  })

  it('builds every object as the class that it names itself', () => {
    const asset = read({
      objectType: 'RevudaMediaAsset',
      name: 'Late news',
      images: [{ objectType: 'RevudaMediaImage', width: '16' }],
      metas: { Year: { objectType: 'RevudaDoubleValue', value: 2021 } },
      relatedObjects: { group_result: { objectType: 'RevudaListResponse', totalCount: 4 } },
    })
    // The record calls itself a RevudaMediaAsset, but the object being filled keeps its own type.
    // Only nested objects are created by the name they carry.
    expect(asset.getTypeName()).toBe('RevudaProgramAsset')
    expect(asset.images).toEqual([new types.RevudaMediaImage({ width: 16 })])
    expect(asset.metas?.Year).toBeInstanceOf(types.RevudaDoubleValue)
    expect(asset.relatedObjects.group_result?.totalCount).toBe(4)
    // A list that the record does not mention reads as empty, not as undefined.
    expect(asset.mediaFiles).toEqual([])
    expect(warn).not.toHaveBeenCalled()
  })

  // 'constructor' and '__proto__' can be found on ordinary objects through their prototype, so a
  // careless lookup would return something that is not a class of the catalogue. They must be
  // treated like any unknown name.
  it.each(['RevudaFromTomorrow', 'constructor', '__proto__', undefined])(
    'builds the declared class for the unknown type %s, with a warning',
    objectType => {
      expect(read({ images: [{ objectType, width: 16 }] }).images).toEqual([new types.RevudaMediaImage({ width: 16 })])
      expect(warn.mock.calls).toEqual([
        [expect.stringContaining(`'${objectType}', Falling back to 'RevudaMediaImage'`)],
      ])
    },
  )

  it('keeps a map entry named like a built-in as an entry', () => {
    // JSON.parse creates an own entry called '__proto__', which an object literal would take as
    // the prototype. Copying it by plain assignment would likewise replace the prototype of
    // `metas` and lose the entry, so both the key and the prototype are checked.
    const { metas } = read(JSON.parse('{"metas":{"__proto__":{"objectType":"RevudaStringValue","value":"x"}}}'))
    expect(Object.keys(metas ?? {})).toEqual(['__proto__'])
    expect(Object.getPrototypeOf(metas)).toBe(Object.prototype)
  })

  // Null, texts, numbers and nested arrays are dropped one by one, and the readable items keep
  // their order. A container of the wrong kind is dropped whole, and the rest of the object is
  // still read.
  it.each([
    { what: 'a list that is none', record: { images: {} }, kept: {} },
    { what: 'a map that is none', record: { metas: 'x' }, kept: {} },
    {
      what: 'items of a list',
      record: { images: [null, { width: 1 }, 'x', [], { width: 2 }, null] },
      kept: { images: [new types.RevudaMediaImage({ width: 1 }), new types.RevudaMediaImage({ width: 2 })] },
    },
    {
      what: 'entries of a map',
      record: { metas: { Year: null, Genre: { objectType: 'RevudaStringValue', value: 'Drama' }, Country: 7 } },
      kept: { metas: { Genre: new RevudaStringValue({ value: 'Drama' }) } },
    },
  ])('leaves out $what that it cannot read, and says so once', ({ record, kept }) => {
    expect(read(record)).toEqual(new RevudaProgramAsset(loose(kept)))
    // Discards the warnings of the first read, so that the second read of the same record shows
    // whether they are repeated. The filter is needed because images without an objectType may
    // also log the fallback to the declared class.
    warn.mockClear()
    read(record)
    expect(warn.mock.calls.filter(([text]) => text.includes('Left out'))).toEqual([])
  })
})

// Writes straight into the containers of one object. If they were shared through the class, the
// changes would appear in the second object and in those created later.
it('gives each object lists and maps of its own', () => {
  const [filled, other] = [new RevudaCategoryItem(), new RevudaCategoryItem()]
  filled._allowedEmptyArray.push('multilingualName')
  // Stored directly, the request number is already the one that is written: 1 gives '{1:result}'.
  // Through setDependency the same 1 would give '{2:result}'.
  filled._dependentProperties.parentId = { property: 'parentId', request: 1 }
  filled.relatedObjects.group_result = new types.RevudaListResponse()
  expect(filled.toRequestObject()).toMatchObject({ multilingualName: [], parentId: '{1:result}' })
  expect([other._allowedEmptyArray, other._dependentProperties, other.relatedObjects]).toEqual([[], {}, {}])
  expect(other).toEqual(new RevudaCategoryItem())
})

it('lets a class add to the property table of its base', () => {
  class Reminder extends types.RevudaFilter {
    override _getMetadata() {
      // The base's properties must be spread in, otherwise `orderBy` would be unknown to the
      // subclass and left out of its requests.
      return { properties: { ...super._getMetadata().properties, at: new Property('d') } }
    }
  }
  const reminder = new Reminder(loose({ orderBy: 'TIME', at: new Date(5_000) }))
  // The subclass gives no type name of its own, so it is sent under the name of its base.
  expect(reminder.toRequestObject()).toEqual({ objectType: 'RevudaFilter', orderBy: 'TIME', at: 5 })
  expect(reminder.hasMetadataProperty('at')).toBe(true)
  // The added property must not leak into the table that plain RevudaFilter objects use.
  expect(new types.RevudaFilter().hasMetadataProperty('at')).toBe(false)
})

describe('RevudaObjectBaseFactory', () => {
  it('creates an empty object by name or by example', () => {
    // An example lends only its type: the new object does not take over the value 'x'.
    const example = new RevudaStringValue({ value: 'x' })
    for (const type of ['RevudaStringValue', example])
      expect(RevudaObjectBaseFactory.createObject(type)).toEqual(new RevudaStringValue())
    // Unknown names and values that are no type give undefined and do not throw, so callers have
    // to check the result.
    for (const type of ['', 'RevudaFromTomorrow', 7, undefined])
      expect(RevudaObjectBaseFactory.createObject(type)).toBeUndefined()
  })
})
