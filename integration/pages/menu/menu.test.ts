import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { RevudaMediaAsset } from '../../../service-client'
import { generateMenuItem, generateMenuLink } from '../../foundation/menuItems/menuItem'
import { parseMenuItem } from '../../foundation/menuItems/parseMenuItem'
import { createFakeCategoryTree } from '../categoryTree/getFilteredCategoryTree'
import { parseMenuItemFromCategory } from './parseMenuItemFromCategory'

const warn = vi.spyOn(console, 'warn')
beforeEach(() => void warn.mockReturnValue())
afterEach(() => void warn.mockReset())

it.each([
  ['page', 'homepage', 42, '/page/homepage'],
  ['asset', '7', undefined, '/asset/7'],
  ['grid', undefined, 42, '/grid/default_grid/42'],
  ['grid', 'posters', 42, '/grid/posters/42'],
  ['external', 'https://a.example/?b', 42, 'https://a.example/?b'],
])('a link of the kind %s to %s', (kind, target, grid, route) => {
  expect(generateMenuLink(kind, target, grid)).toBe(route)
  expect(warn).not.toHaveBeenCalled()
})

it('shows a collection in a grid before the node itself', () => {
  const item = (collection?: number) => generateMenuItem('grid', 'g', 1, 'node', '', undefined, {}, collection).link
  expect([item(7), item()]).toEqual(['/grid/g/7', '/grid/g/node'])
})

describe('parseMenuItemFromCategory', () => {
  const node = { ...createFakeCategoryTree(), id: 5, referenceId: 'r', name: 'News' }
  const link = { ...node.link, typeOfAppLink: 'page', inAppLink: 'news_page' }

  it('needs a kind and a target', () => {
    expect(parseMenuItemFromCategory({ ...node, link: { ...link, inAppLink: '' } })).toBeUndefined()
    expect(parseMenuItemFromCategory({ ...node, link })).toMatchObject({
      id: 5,
      referenceId: 'r',
      name: 'News',
      link: '/page/news_page',
      images: {},
      displayType: 'text',
    })
  })

  it.each([
    { type: 2, image: 'two', images: { 2: { ratio: '1x1', url: 'two' } } },
    { type: 9, image: 'one', images: { 9: { ratio: '1x1', url: '' } } },
  ])('shows the picture of the type $type, else the first one', ({ type, image, images }) => {
    const item = parseMenuItemFromCategory({
      ...node,
      link,
      images: [
        { imageTypeId: 1, url: 'one' },
        { imageTypeId: 2, url: 'two' },
      ],
      railImageProperty: { ...node.railImageProperty, assetPresentationImageType: type },
    })
    expect(item).toMatchObject({ image, images })
  })
})

describe('parseMenuItem', () => {
  const asset = (...kinds: string[]) =>
    Object.assign(new RevudaMediaAsset(), {
      id: 3,
      name: 'Help',
      metas: { in_app_link: { value: 'help' } },
      tags: { type_of_app_link: { objects: kinds.map(value => ({ value })) } },
    })

  it('reads the link that an asset stands for', () => {
    expect(parseMenuItem(asset('page'))).toMatchObject({ id: 3, name: 'Help', link: '/page/help', displayType: 'text' })
    expect(parseMenuItem(asset())).toBeUndefined()
  })

  it('warns of a kind that it doesn’t know', () => {
    expect(parseMenuItem(asset('page', 'grid'))?.link).toBe('help')
    expect(warn).toHaveBeenCalledOnce()
  })
})
