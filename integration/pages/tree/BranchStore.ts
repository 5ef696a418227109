import { CategoryStore } from '../../catalogue/categories/CategoryStore'
import { FooterStore } from '../menu/FooterStore'
import { MenuStore } from '../menu/MenuStore'
import type { ChildStore } from './buildChildren'

type StoreClass<Store> = abstract new (...args: never[]) => Store

/** Base class of the root and the pages: typed access to their child stores. */
export class BranchStore extends CategoryStore {
  override children: ChildStore[] = []

  /** The children of a class, in tree order. */
  childrenOf<Store extends ChildStore>(Class: StoreClass<Store>) {
    return this.children.filter((child): child is Store => child instanceof Class)
  }

  /** The first child of a class: `settingsPage.childOf(VideoStore)`. */
  childOf<Store extends ChildStore>(Class: StoreClass<Store>): Store | undefined {
    return this.childrenOf(Class)[0]
  }

  get menu() {
    return this.childOf(MenuStore)
  }

  get footer() {
    return this.childOf(FooterStore)
  }
}
