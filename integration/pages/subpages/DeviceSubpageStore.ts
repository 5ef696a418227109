/*
 * Represents the devices section in the settings tree and passes its `subpageProperty` on to the
 * concurrency store while it is being constructed.
 */
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import type { ConcurrencyStore } from '../concurrency/ConcurrencyStore'

/** The devices section of the settings. Its node also configures the concurrency store. */
export class DeviceSubpageStore extends SubpageStore {
  override readonly subtype = UIDAPresentationTypeEnum.devices
  readonly concurrencyStore: ConcurrencyStore = stores.concurrencyStore

  constructor(node: CategoryNode, parent?: CategoryNode, children?: TreeStore[]) {
    super(node, parent, children)
    // The concurrency store comes from the shared `stores`, so building another devices section
    // overwrites the property set by an earlier one.
    this.concurrencyStore.subpageProperty = this.subpageProperty
  }
}
