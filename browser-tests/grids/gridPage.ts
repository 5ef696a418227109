import type { Page } from 'playwright-core'
import type { MenuItem } from '../../integration'

/** Opens a collection as a grid link does. */
export const openGrid = (page: Page, inAppLink: string, attachedCollectionId: number) =>
  page.evaluate(menuItem => lumo.navigationServices.navigate('GridScreen', { menuItem: menuItem as MenuItem }), {
    inAppLink,
    attachedCollectionId,
  })

/** The highlighted card's place, told by where its cell lies. */
export const readPlace = (page: Page) =>
  page.getByTestId('focusedGridCard').evaluate((cell: HTMLElement) => ({
    row: Math.round(cell.offsetTop / cell.offsetHeight),
    column: Math.round(cell.offsetLeft / cell.offsetWidth),
  }))

export const readRail = (page: Page) =>
  page.evaluate(() => {
    const rail = lumo.appStore.gridPageStoreV2.railStore
    return {
      titles: rail?.items.map(({ data }) => ('title' in data ? data.title : '')) ?? [],
      total: rail?.totalItemsCount ?? 0,
    }
  })
