import type { CatalogueName, Catalogue as Types } from '../../service-client/core/properties'
import type { WireObject } from '../wire'

type FieldsOf<Name extends CatalogueName> = Types[Name] extends { prototype: infer Instance }
  ? { [Field in keyof Instance]?: unknown }
  : never

/** An object of a reply. A type or field that the client doesn't know fails to compile. */
export const wireObject = <Name extends CatalogueName>(objectType: Name, fields: FieldsOf<Name>): WireObject => ({
  objectType,
  ...fields,
})

export interface Pager {
  /** From 1. */
  pageIndex?: number
  pageSize?: number
}

const DEFAULT_PAGE_SIZE = 50

/** The largest page that the application asks for. A page of the whole guide would take gigabytes. */
const MAX_PAGE_SIZE = 1000

/** Pass as the pager of a list that isn't paged. */
export const UNPAGED: Pager = {}

/** One page of a list, with the number of all items. Only the page's own items are turned into objects. */
export const wireList = <Name extends CatalogueName & `${string}ListResponse`, Item>(
  objectType: Name,
  items: Item[],
  pager: Pager | undefined,
  toObject: (item: Item) => WireObject,
): WireObject => {
  const wantedSize = Math.max(0, Number(pager?.pageSize)) || DEFAULT_PAGE_SIZE
  const size = pager === UNPAGED ? items.length : Math.min(wantedSize, MAX_PAGE_SIZE)
  const start = (Math.max(1, Number(pager?.pageIndex) || 1) - 1) * size
  return { objectType, totalCount: items.length, objects: items.slice(start, start + size).map(toObject) }
}
