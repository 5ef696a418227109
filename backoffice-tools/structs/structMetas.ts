/*
 * Appends, removes or sets the metas of a struct, given as objects, ids or a mix of both.
 * Appending and removing read the struct, change its id list and write the whole list back, so
 * changes to one struct must run one after another. Setting skips the read and replaces the list.
 */
import { switchMap } from 'rxjs'
import { RevudaMeta } from '../../service-client'
import { splitIds } from '../common/splitIds'
import { getCategoryStruct, updateCategoryStruct } from './categoryStructs'

/** A meta, or its id. */
export type MetaReference = RevudaMeta | number | string

interface StructMetas {
  structId: number
  metas: readonly MetaReference[]
}

/** Anything that is neither a meta nor a number leaves an empty entry. */
const toMetaId = (meta: MetaReference) => {
  if (meta instanceof RevudaMeta) return meta.id ?? ''
  // The trim keeps blank strings out, which the plus sign would turn into 0; "five" becomes NaN
  // and fails the last test.
  const isNumeric = (typeof meta === 'number' || (typeof meta === 'string' && meta.trim())) && Number.isFinite(+meta)
  if (isNumeric) return String(meta)
  console.warn("this meta wasn't processed", meta)
  return ''
}

const changeMetaIds = (id: number, change: (ids: string[]) => string[]) =>
  getCategoryStruct(id).pipe(
    switchMap(({ features, metaIds }) =>
      updateCategoryStruct({ id, assetStruct: { features, metaIds: change(splitIds(metaIds)).join(',') } }),
    ),
  )

/** An id that the struct has already is added again. */
export const appendMetasToCategoryStruct = ({ structId, metas }: StructMetas) =>
  changeMetaIds(structId, ids => [...ids, ...metas.map(toMetaId)])

export const removeMetasFromCategoryStruct = ({ structId, metas }: StructMetas) =>
  changeMetaIds(structId, ids => {
    // Compared as strings, so the number 3 removes a listed "3", and every repeat of it.
    const removed = new Set(metas.map(toMetaId))
    return ids.filter(id => !removed.has(id))
  })

export const setMetasOnCategoryStruct = ({ structId, metas }: StructMetas) =>
  updateCategoryStruct({ id: structId, assetStruct: { metaIds: metas.map(toMetaId).join(',') } })
