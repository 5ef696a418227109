import { action, observable, observableRef } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { CategoryStore, type TreeStore } from '../../catalogue/categories/CategoryStore'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { errorHandling } from '../../foundation/errors/errorHandling'
import type { MenuItem } from '../../foundation/menuItems/menuItem'
import { parseMenuItemFromCategory } from './parseMenuItemFromCategory'

/** The links below a page. Only the footer's first sub-menu is shown. */
export class FooterStore extends CategoryStore {
  static moduleName = 'FooterStore'

  override readonly type = UIDAStructureTypeEnum.menu
  override readonly subtype = UIDAPresentationTypeEnum.footer
  readonly subMenus: CategoryNode[]
  @observable accessor isReady = false
  @observableRef accessor items: MenuItem[] = []

  constructor(node: CategoryNode, _parent?: CategoryNode, children: TreeStore[] = []) {
    super(node)
    this.children = children
    this.subMenus = node.children
  }

  @action
  @errorHandling()
  async init() {
    this.items = this.subMenus[0]?.children.flatMap(entry => parseMenuItemFromCategory(entry) ?? []) ?? []
    this.isReady = true
  }
}
