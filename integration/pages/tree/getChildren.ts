import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { buildChildren } from './buildChildren'
import { PageStore } from './PageStore'

/** The stores of a node's children, built depth first. Skips nodes that have no store or are hidden from the customer. */
export const getChildren = (node: CategoryNode, customerType: string) => buildChildren(node, customerType, PageStore)
