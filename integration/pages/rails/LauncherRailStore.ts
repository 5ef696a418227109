import { action } from 'mobx'
import type { RailData } from './PagedRailStore'
import { isEntity, type RailItem } from './RailItem'
import { RailStoreV2 } from './RailStoreV2'

/** A rail that sends no requests: its items come from the launcher, through `setItems`. */
export abstract class LauncherRailStore extends RailStoreV2 {
  override _removeInvisible = false

  @action setItems(items: RailItem[]) {
    this.innerItems = items
    this.totalItemsCount = items.length
  }

  async getData(_pageIndex: number, currentItems = this.innerItems): Promise<RailData> {
    return { items: this.items, totalCount: this.totalItemsCount, newItems: currentItems.filter(isEntity) }
  }
}
