import { appStore, type MenuStore } from '@integration'

/** The main menu, loaded. Without a page tree or a menu it has no items. */
export const getMenuStore = (): Pick<MenuStore, 'items'> => {
  const menu = appStore.rootStore?.menu
  if (menu && !menu.isReady) void menu.init()
  return menu ?? { items: [] }
}
