/*
 * Turns a category node into a store that its parent lists under `internalWidgets`.
 */
import { UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import type { CategoryNode } from './CategoryNode'
import { CategoryStore, type TreeStore } from './CategoryStore'

export class WidgetStore extends CategoryStore {
  constructor(node: CategoryNode, parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent)
    // Must follow `super`: the base field initializers set `root` and an empty child list.
    this.type = UIDAStructureTypeEnum.widget
    this.children = children
  }
}
