import { expect, it } from 'vitest'
import { AREAS } from './dictionaries'

it('has each key in one area only', () => {
  const keys = AREAS.flatMap(area => Object.keys(area))
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([])
})
