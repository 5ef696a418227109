import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import type { CategoryNode } from './CategoryNode'
import type { UiDesignElements } from './designElements'

/** What every store of the page tree has, including those that don't extend `CategoryStore`. */
export interface TreeStore {
  /** One of `UIDAStructureTypeEnum`. */
  type?: string
  /** One of `UIDAPresentationTypeEnum`. */
  subtype?: string
  id?: number
  referenceId?: string
  name?: string
  categoryTree?: CategoryNode
  parentCategoryTree?: CategoryNode
  children?: TreeStore[]
  dispose?(): void
}

/** One node of the category tree with its child stores. Base class of the root, pages and rails. */
export class CategoryStore implements TreeStore {
  /** Set by each subclass, never taken from the node. */
  type: string = UIDAStructureTypeEnum.root
  subtype: string
  id: number
  referenceId: string
  name: string | undefined
  displayName: string
  /** Ids of the collections that fill the node. */
  channels: number[]
  aggregatedWSQL: string
  uiDesignElements: UiDesignElements
  hideLogoutButton: boolean
  categoryTree: CategoryNode
  parentCategoryTree: CategoryNode | undefined
  children: TreeStore[] = []
  /** Only rails and pages read it from their node. */
  parentalPinProtected = false

  constructor(node: CategoryNode, parent?: CategoryNode) {
    this.subtype = node.subtype ?? UIDAPresentationTypeEnum.container
    this.id = node.id
    this.referenceId = node.referenceId
    this.name = node.name
    this.displayName = node.displayName
    this.channels = node.channels
    this.aggregatedWSQL = node.aggregatedWSQL
    this.uiDesignElements = node.uiDesignElements
    this.hideLogoutButton = node.hideLogoutButton
    this.categoryTree = node
    this.parentCategoryTree = parent
  }

  filterChildrenByType(type: string) {
    return this.children.filter(child => child.type === type)
  }

  get internalWidgets() {
    return this.filterChildrenByType(UIDAStructureTypeEnum.widget)
  }

  get internalPages() {
    return this.filterChildrenByType(UIDAStructureTypeEnum.page)
  }

  /** Without a reference id, the first internal page. Throws when there is none. */
  getInternalPageById(referenceId?: string) {
    const page = this.internalPages.find(page => !referenceId || page.referenceId === referenceId)
    if (!page) throw new Error(`InternalPage ${referenceId} not found`)
    return page
  }

  /** Ends the timers, reactions and loads of this store and of all below it. */
  dispose() {
    for (const child of this.children) child.dispose?.()
  }
}
