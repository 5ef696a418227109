import { beforeEach, describe, expect, it, vi } from 'vitest'
import { AssetGetAction } from '../actions/asset'
import { ProductPriceListAction } from '../actions/productprice'
import * as types from '../types'
import { parseReply } from './parseReply'

const { RevudaDoubleValue, RevudaMediaImage, RevudaProgramAsset } = types

const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
beforeEach(() => warn.mockClear())

const read = (reply: unknown) => new AssetGetAction().handleResponse(reply)
const toText = (fields: string) => `{"result":{"objectType":"RevudaProgramAsset",${fields}}}`
const image = '"objectType":"RevudaMediaImage","width":16'

describe('a reply that has just been parsed', () => {
  it('becomes the objects that it describes', () => {
    const reply = parseReply(
      toText(`"name":"News","images":[{${image}}],"metas":{"Year":{"objectType":"RevudaDoubleValue","value":2021}}`),
    ) as { result: object }
    const { result } = read(reply)
    expect(result).toBe(reply.result)
    expect(result).toBeInstanceOf(RevudaProgramAsset)
    expect(result?.images[0]).toBeInstanceOf(RevudaMediaImage)
    expect(result?.metas?.Year).toBeInstanceOf(RevudaDoubleValue)
    expect(result?.toRequestObject()).toEqual({
      objectType: 'RevudaProgramAsset',
      metas: { Year: { objectType: 'RevudaDoubleValue', value: 2021 } },
    })
  })

  it.each([
    { what: 'every field as declared', fields: `"id":1,"epgId":"2","enableCdvr":true,"images":[{${image}}]` },
    { what: 'numbers as texts and texts as numbers', fields: '"id":"1","epgId":2,"linearAssetId":"twelve"' },
    {
      what: 'booleans as numbers, and unusable ones',
      fields: '"enableCdvr":1,"enableCatchUp":"0","enableStartOver":"x"',
    },
    { what: 'null for a text, a list and a map', fields: '"name":null,"images":null,"metas":null,"id":1' },
    { what: 'fields that nobody knows', fields: `"colour":"red","images":[{${image},"toRequestObject":4}],"id":1` },
    {
      what: 'an empty name, and the type last',
      fields: '"images":[{"":"a","width":16,"objectType":"RevudaMediaImage"}]',
    },
    {
      what: 'names of built-ins',
      fields: '"__proto__":{"id":2},"constructor":3,"metas":{"__proto__":{"objectType":"RevudaStringValue"}}',
    },
    { what: 'a list for an empty map', fields: '"metas":[],"tags":{}' },
    {
      what: 'an unknown type',
      fields: `"images":[{"objectType":"RevudaFromTomorrow","width":"16"},{${image}},{"width":3}]`,
    },
    {
      what: 'attached lists',
      fields: '"relatedObjects":{"group_result":{"objectType":"RevudaListResponse","totalCount":4}}',
    },
    { what: 'a map that is a text', fields: '"metas":"x"' },
    { what: 'a list that is a map', fields: '"images":{}' },
    { what: 'null and a text in a list', fields: `"images":[{${image}},null,"x",{${image},"url":"b"}]` },
    {
      what: 'null and a number in a map',
      fields: '"metas":{"Year":null,"Genre":{"objectType":"RevudaStringValue"},"Country":7}',
    },
  ])('is read like any other with $what', ({ fields }) => {
    const adopted = read(parseReply(toText(fields)))
    const copied = read(JSON.parse(toText(fields)))
    expect(adopted).toEqual(copied)
    expect(adopted.error?.message).toBe(copied.error?.message)
    expect(
      Object.keys(adopted.result ?? {})
        .filter(key => key !== 'objectType')
        .sort(),
    ).toEqual(Object.keys(copied.result ?? {}).sort())
  })

  it('gives each record its own fields, whatever the one before had', () => {
    const { result } = read(
      parseReply(
        toText(`"images":[{${image}},{"objectType":"RevudaMediaImage","url":"a","width":1},{${image},"url":"b"}]`),
      ),
    )
    expect(result?.images).toEqual([{ width: 16 }, { url: 'a', width: 1 }, { width: 16, url: 'b' }])
  })
})

it('leaves out a record that breaks off, wherever in the list it stands', () => {
  const price = (id: number) => ({
    objectType: 'RevudaPpvPrice',
    productId: `${id}`,
    price: { objectType: 'RevudaPrice', amount: id },
  })
  const broken = { ...price(2), price: { amount: 2 } }
  const text = JSON.stringify({
    result: {
      objectType: 'RevudaProductPriceListResponse',
      objects: [price(1), broken, price(3), null, broken, price(4)],
    },
  })
  for (const reply of [parseReply(text), JSON.parse(text)]) {
    const { result } = new ProductPriceListAction().handleResponse(reply)
    expect(result?.objects.map(({ price }) => price?.amount)).toEqual([1, 3, 4])
  }
})

describe('a reply that somebody else may hold', () => {
  const text = toText(`"epgId":2,"images":[{${image}}]`)

  it('stays as it is', () => {
    const reply = JSON.parse(text)
    expect(read(reply).result).toEqual(read(reply).result)
    expect(reply).toStrictEqual(JSON.parse(text))
  })

  it('is one that was handed out unread', () => {
    const reply = new AssetGetAction().handleResponse(parseReply(text), true).result
    expect(read(reply).result).toBeInstanceOf(RevudaProgramAsset)
    expect(reply).toStrictEqual(JSON.parse(text))
  })
})
