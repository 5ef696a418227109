import { action, observable, observableRef } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { CategoryStore, type TreeStore } from '../../catalogue/categories/CategoryStore'
import { createLinkAsAssetByQelMenuItem } from '../../catalogue/entities/creatorEntityStore'
import type { LinkAsAsset } from '../../catalogue/entities/LinkAsAsset'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import type { MenuItem } from '../../foundation/menuItems/menuItem'
import { isVisibleTo } from '../tree/isVisibleTo'
import { parseMenuItemFromCategory } from './parseMenuItemFromCategory'

/** A node without a link of its own is a group: its entries take its place. */
const collectEntries = (menu: CategoryNode, customerType: string): MenuItem[] =>
  menu.children
    .filter(node => isVisibleTo(customerType, node))
    .flatMap(node => parseMenuItemFromCategory(node) ?? collectEntries(node, customerType))

/** The main menu. */
export class MenuStore extends CategoryStore {
  static moduleName = 'MenuStore'

  override readonly type = UIDAStructureTypeEnum.menu
  override readonly subtype = UIDAPresentationTypeEnum.menu
  @observable accessor isReady = false
  /** In menu order. `data.linkItem` is where an item leads. */
  @observableRef accessor items: LinkAsAsset[] = []

  constructor(node: CategoryNode, parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent)
    this.children = children
  }

  /** Must fill `items` synchronously: menu bars read them right after this call, without awaiting it. */
  @action async init() {
    this.items = collectEntries(this.categoryTree, stores.userStore.customerType).map(createLinkAsAssetByQelMenuItem)
    this.isReady = true
  }
}
