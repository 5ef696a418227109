import { generateMenuItem } from '@integration'
import { expect, it } from 'vitest'
import { getTabs } from './getTabs'

/** A capital stands for an item without a display type. */
const toItem = (link: string) => ({
  ...generateMenuItem('page', link),
  displayType: link === link.toLowerCase() ? 'both' : undefined,
})

it.each([
  { menu: '', tabs: 'SearchScreen' },
  { menu: 'abcd', tabs: 'a b c d SearchScreen' },
  { menu: 'abcde', tabs: 'a b c SearchScreen MoreScreen' },
  { menu: 'aBcdef', tabs: 'a c SearchScreen MoreScreen' },
])('makes "$tabs" of the menu "$menu"', ({ menu, tabs }) => {
  expect(getTabs([...menu].map(toItem)).map(tab => tab.inAppLink)).toEqual(tabs.split(' '))
})

it('has no search where the operator has none', () => {
  expect(getTabs([toItem('a')], false).map(tab => tab.inAppLink)).toEqual(['a'])
})
