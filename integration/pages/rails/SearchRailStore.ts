import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { CollectionRailStoreV2 } from './CollectionRailStoreV2'
import { endRailLoad } from './railFailures'

/** The results of a search. Unlike other rails, it shows a failed load to the viewer. */
export class SearchRailStore extends CollectionRailStoreV2 {
  errorHandler: ((error: unknown) => void) | undefined

  constructor(
    node: CategoryNode,
    parent?: CategoryNode,
    children?: TreeStore[],
    handleAssetListErrors?: boolean,
    errorHandler?: (error: unknown) => void,
  ) {
    super(node, parent, children, handleAssetListErrors)
    this.errorHandler = errorHandler
  }

  @errorHandling({ callback: endRailLoad })
  override getData(pageIndex: number) {
    return super.getData(pageIndex)
  }

  /** The search page says that it has failed, and searches again. */
  protected override loadUntilThere(load: () => Promise<void>) {
    return load()
  }

  override errorHandlerCallback(error?: unknown) {
    super.errorHandlerCallback(error)
    if (this.handleAssetListErrors) this.errorHandler?.(error)
  }
}
