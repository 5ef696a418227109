import { expect, it } from 'vitest'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { createFakeCategoryTree } from '../categoryTree/getFilteredCategoryTree'
import { completeSearchNode } from './completeSearchNode'

const createNode = (fields: Partial<CategoryNode> = {}): CategoryNode => ({ ...createFakeCategoryTree(), ...fields })

const blank = createNode()
const image = { ...blank.railImageProperty, assetImageHeight: 160 }
const rail = createNode({ subtype: 'collection', railImageProperty: image })
const root = createNode({ children: [createNode({ children: [blank, rail] })] })

it('searches everything and looks like the other pages where the operator has set nothing', () => {
  const { searchProperty, railImageProperty } = completeSearchNode(createNode({ channels: [7] }), root)
  expect(railImageProperty).toBe(image)
  expect(searchProperty).toMatchObject({
    recommendationsCollectionId: 7,
    searchMainDiscoveryAttributes: ['name', 'original_name', 'actors', 'director'],
  })
})

it('keeps what the operator has set', () => {
  const own = { ...blank.railImageProperty, assetImageHeight: 90 }
  const searchProperty = {
    ...blank.searchProperty,
    endSearchTimeInMilliseconds: 300,
    recommendationsCollectionId: 8,
    searchMainDiscoveryAttributes: ['name'],
  }
  const node = createNode({ channels: [7], railImageProperty: own, searchProperty })
  expect(completeSearchNode(node, root)).toEqual(node)
})
