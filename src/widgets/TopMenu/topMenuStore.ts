import { observable, observableRef } from 'mobx'
import type { FocusableId } from '@/focus/focusableId'

/** Read by the screens' Back handlers. The bar doesn't write it: while focused, it answers Back before they do. */
export class TopMenuStore {
  @observableRef accessor menuDefaultId: FocusableId | undefined
  @observable accessor isMenuFocused: boolean | undefined
  @observableRef accessor nextFocusDown: FocusableId | undefined
}

export const topMenuStore = new TopMenuStore()
