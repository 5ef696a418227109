import { expect, it } from 'vitest'
import { RevudaMetaListResponse } from '../../../service-client'
import { filterByQELPrefix } from './filterByQELPrefix'
import { parseTagKeyValue } from './parseTagKeyValue'
import { normalizeCategoryMetas, normalizeCategoryTags, unwrapCategoryTags } from './plainMetadata'
import { getAdult, getAllRates, getParentalRating } from './ratings'

it('takes metas out of their wrappers', () => {
  expect(normalizeCategoryMetas({ a: { value: 0 }, b: { value: 'x' } })).toEqual({ a: 0, b: 'x' })
  expect(normalizeCategoryMetas(undefined)).toEqual({})
})

it('gives tags as lists, with the last translation where the text is empty, or unwrapped', () => {
  const value = (value: string, ...translations: string[]) => ({
    value,
    multilingualValue: translations.map(value => ({ value })),
  })
  const tags = {
    one: { objects: [value('a')] },
    two: { objects: [value('a'), value('b')] },
    translated: { objects: [value('', 'x', 'y')] },
    empty: { objects: [value('')] },
    none: { objects: [] },
  } as unknown as Parameters<typeof normalizeCategoryTags>[0]
  expect(normalizeCategoryTags(tags)).toEqual({ one: ['a'], two: ['a', 'b'], translated: ['y'], empty: [], none: [] })
  expect(unwrapCategoryTags(tags)).toEqual({ one: 'a', two: ['a', 'b'], translated: '', empty: '', none: [] })
})

it.each([
  [['16+'], 16],
  [['PG'], 0],
  [['-1'], -1],
  [undefined, 0],
])('reads the rating %j as %s', (ParentalRating, age) => {
  expect(getParentalRating(ParentalRating ? { ParentalRating } : {})).toBe(age)
})

it.each([
  ['0', false],
  ['FALSE', false],
  ['1', true],
  [undefined, false],
])('reads adult %j as %s', (Adult, isAdult) => expect(getAdult({ Adult })).toBe(isAdult))

it('shows the first ratings that an asset has', () => {
  const metas = { 'imdb-rating': 7.9, star_rating: 4, KpRating: 0, 'serialzone-rating': '80' }
  expect(getAllRates({ metas }).map(({ ratingProvider, stars }) => [ratingProvider, stars])).toEqual([
    ['imdb', '7.9'],
    ['star', '4'],
    ['serialzone', '80'],
  ])
  expect(getAllRates({ metas }, 1)).toHaveLength(1)
})

it('reads pairs, dropping what follows a second equals sign', () => {
  expect(parseTagKeyValue('Order=2,Title=A=B,Flag')).toEqual({ Order: '2', Title: 'A', Flag: undefined })
})

it('leaves in a list what the catalogue tools manage', () => {
  const objects = [
    { systemName: 'a', features: 'metadata,qelmanaged' },
    { systemName: 'Category' },
    { systemName: 'b', features: 'metadata' },
  ]
  const list = Object.assign(new RevudaMetaListResponse(), { totalCount: 3, objects })
  expect(filterByQELPrefix(list)).toBe(list)
  expect(list).toMatchObject({ totalCount: 2, objects: objects.slice(0, 2) })
})
