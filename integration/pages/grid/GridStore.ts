import { action, observable } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import {
  PREDEFIENED_REFERENCES,
  UIDAPresentationTypeEnum,
  UIDAStructureTypeEnum,
} from '../../foundation/constants/categoryTree'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'

export const GRID_DEFAULT_ANCHOR = PREDEFIENED_REFERENCES.grid

const toGridRecord = (node: CategoryNode) => ({
  id: node.id,
  /** The "grid pointer" that menu items and rails link to. */
  referenceId: node.referenceId,
  anchors: node.anchors?.length ? [node.anchors].flat() : [GRID_DEFAULT_ANCHOR],
  categoryId: node.id,
  name: node.name,
  uiDesignElements: node.uiDesignElements,
  parentalPinProtected: node.parentalPinProtected,
  ...node.asideProperty,
  ratioForAllItems: node.railImageProperty.assetPresentationRatio,
  assetPresentationImageType: node.railImageProperty.assetPresentationImageType,
  ...node.imageScreens,
})

/** How a full-page grid presents its cards. */
export type GridRecord = ReturnType<typeof toGridRecord>

/** The grid presentations of the category tree. An unknown grid gets the default one. */
export class GridStore {
  static moduleName = 'GridStore'

  readonly type = UIDAStructureTypeEnum.aside
  readonly subtype = UIDAPresentationTypeEnum.grid
  readonly list: GridRecord[]
  @observable accessor isReady = false

  constructor(nodes: readonly CategoryNode[]) {
    this.list = nodes.map(toGridRecord)
  }

  @action
  @errorHandling({ type: ErrorPriority.high })
  async init() {
    this.isReady = true
  }

  checkGridAvailability(referenceId: string) {
    return this.list.some(grid => grid.referenceId === referenceId)
  }

  getDefault() {
    return this.list.find(grid => grid.referenceId === PREDEFIENED_REFERENCES.grid)
  }

  getById(id: number) {
    return this.list.find(grid => grid.id === id) ?? this.getDefault()
  }

  getByReferenceId(referenceId: string) {
    return this.list.find(grid => grid.referenceId === referenceId) ?? this.getDefault()
  }
}
