import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { CollectionRailStoreV2 } from './CollectionRailStoreV2'

/** A rail that is given all its items when it is created. */
export class ManualCollectionRailStoreV2 extends CollectionRailStoreV2 {
  override _removeInvisible = false
  currentItems: Entity[]

  constructor(node: CategoryNode, parent: CategoryNode | undefined, items: Entity[], children?: TreeStore[]) {
    super(node, parent, children)
    this.currentItems = items
  }

  override async getData() {
    return this.appendItems(this.currentItems, this.innerItems.length + this.currentItems.length)
  }

  override async getAdditionData() {}
}
