import { type CategoryNode, toNodeProperties } from '../../catalogue/categories/CategoryNode'
import { createCategory } from '../../catalogue/categories/createEmptyNode'
import {
  getMainMenuUiDesignElementsProps,
  prepareCurrentUiDesignElements,
  type UiDesignElements,
} from '../../catalogue/categories/designElements'
import type { MergedCategory } from '../../catalogue/categories/MergedCategory'
import { replaceTemplate, type TemplateMap } from '../../foundation/wsql/replaceTemplate'
import { calculateAggregatedWSQL } from './calculateAggregatedWSQL'

interface FilterOptions {
  categoryTree: readonly MergedCategory[]
  /** Undefined for the root level. */
  parent?: CategoryNode
  /** Without them each level looks for its own main menu. */
  mainMenuUiDesignElements?: UiDesignElements
  templates?: TemplateMap
  /** A filter that every node inherits. */
  predefinedWSQL?: string
}

/** Gives each node its properties and what it inherits: colours and fonts, and the filter of its assets. */
export const getFilteredCategoryTree = ({
  categoryTree,
  parent,
  mainMenuUiDesignElements,
  templates,
  predefinedWSQL = '',
}: FilterOptions): CategoryNode[] => {
  const menuElements = mainMenuUiDesignElements ?? getMainMenuUiDesignElementsProps(categoryTree, parent)
  const base = parent ? parent.aggregatedWSQL : replaceTemplate(predefinedWSQL, templates ?? {})
  return categoryTree.map(merged => {
    const node: CategoryNode = {
      ...toNodeProperties(merged),
      aggregatedWSQL: calculateAggregatedWSQL(merged.metas, base, templates),
      uiDesignElements: prepareCurrentUiDesignElements(merged, menuElements, parent?.uiDesignElements),
      children: [],
    }
    node.children = getFilteredCategoryTree({
      categoryTree: merged.children,
      parent: node,
      mainMenuUiDesignElements,
      templates,
    })
    return node
  })
}

/** Copies the external portal URL from the subpage that has one to the root. */
export const adjustFilteredCategoryTree = (root: CategoryNode) => {
  const portals = root.children.flatMap(page =>
    page.children.flatMap(({ subpageProperty }) => subpageProperty.externalPortalUrl || []),
  )
  root.assetDetailsPageProperty.externalPortalUrl = portals.at(-1)
  return root
}

/** A node for a rail that the operator's tree doesn't have. */
export const createFakeCategoryTree = (): CategoryNode => {
  const blank = createCategory({ name: '', id: 1 + Math.floor(Math.random() * 100_000) })
  return getFilteredCategoryTree({ categoryTree: [blank] })[0] as CategoryNode
}
