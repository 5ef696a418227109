export const DEFAULT_PAGE_SIZE = 20

/** Item indexes count from 0, pages from 1. */
export const getPageIndexByIndex = (index: number, pageSize = DEFAULT_PAGE_SIZE) => Math.ceil((index + 1) / pageSize)

export const getItemsInPage = <T>(items: readonly T[], pageIndex: number, pageSize = DEFAULT_PAGE_SIZE) =>
  pageIndex < 1 ? [] : items.slice((pageIndex - 1) * pageSize, pageIndex * pageSize)
