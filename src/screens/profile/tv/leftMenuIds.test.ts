/*
 * Checks that an entry's focus id is its name, or `#` and its number if the name is missing, empty
 * or taken.
 */
import { expect, it } from 'vitest'
import { getLeftMenuIds } from './leftMenuIds'

it.each([
  { names: ['Devices', 'Cookies'], ids: ['Devices', 'Cookies'] },
  { names: ['Devices', 'Devices'], ids: ['Devices', '#1'] },
  { names: [undefined, '', undefined], ids: ['#0', '#1', '#2'] },
])('names $names as $ids', ({ names, ids }) => {
  expect(getLeftMenuIds(names.map((name, id) => ({ id, name }))).map(({ id }) => id)).toEqual(ids)
})
