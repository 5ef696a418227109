import type { CategoryNode } from '../../catalogue/categories/CategoryNode'

/** The operator can hide any node from customers of chosen types. */
export const isVisibleTo = (customerType: string, { subpageProperty }: CategoryNode) =>
  !subpageProperty.userTypeDenialListForUiComponents?.includes(customerType)
