/*
 * Creates, changes, reads, deletes and lists category structs. Creation waits for the ids of the
 * basic metas and puts them before the caller's own. The list joins two requests, for the structs
 * and for the virtual asset configuration, and marks each struct by whether its system name is a
 * key of the configured types.
 */
import { forkJoin, map, type Observable, switchMap } from 'rxjs'
import { filterByQELPrefix, QEL_FEATURE_NAME, revudaClient } from '../../integration'
import {
  AssetStructAddAction,
  AssetStructDeleteAction,
  AssetStructGetAction,
  AssetStructListAction,
  AssetStructUpdateAction,
  RevudaAssetStruct,
  RevudaAssetStructFilter,
  type RevudaAssetStructListResponse,
} from '../../service-client'
import { getCategoryVirtualAssetConfig } from '../assets/virtualAssetConfig'
import { allLanguagesClient } from '../common/allLanguagesClient'
import { failOnErrorValue } from '../common/errorValues'
import type { FieldsOf } from '../common/FieldsOf'
import { splitIds } from '../common/splitIds'
import { defaultMetaIDs } from './basicMetas'

export type StructRecord = FieldsOf<typeof RevudaAssetStruct>

export interface CategoryStructList extends RevudaAssetStructListResponse {
  /** `typeExists`: a category may name the struct as its type. Absent where the account has no configuration. */
  objects: (RevudaAssetStruct & { typeExists?: boolean })[]
}

/** The struct gets the basic metas before its own, and no feature but the tools' mark. */
export const createCategoryStruct = (record: StructRecord) =>
  defaultMetaIDs().pipe(
    switchMap(basicIds => {
      // Duplicates are kept: basic ids 1, 2, 3 and a record with "3,1" give "1,2,3,3,1".
      const metaIds = [...basicIds, ...splitIds(record.metaIds)].join(',')
      // The record is spread first, so its own features and metaIds are replaced.
      const assetStruct = new RevudaAssetStruct({ ...record, features: QEL_FEATURE_NAME, metaIds })
      return allLanguagesClient().request(new AssetStructAddAction({ assetStruct }))
    }),
  )

/**
 * Sends the record as it stands. Unlike creation it adds neither the basic metas nor the mark, so
 * the caller must pass the complete list of meta ids.
 */
export const updateCategoryStruct = ({ id, assetStruct }: { id: number; assetStruct: StructRecord }) =>
  allLanguagesClient().request(new AssetStructUpdateAction({ id, assetStruct: new RevudaAssetStruct(assetStruct) }))

export const getCategoryStruct = (id: number) => revudaClient().request(new AssetStructGetAction({ id }))

export const deleteCategoryStruct = (id: number) => revudaClient().request(new AssetStructDeleteAction({ id }))

/** Only the structs that the tools manage. */
export const getCategoryStructsList = (
  filter?: FieldsOf<typeof RevudaAssetStructFilter>,
): Observable<CategoryStructList> =>
  forkJoin([
    revudaClient().request(new AssetStructListAction({ filter: new RevudaAssetStructFilter(filter) })),
    getCategoryVirtualAssetConfig().pipe(failOnErrorValue()),
  ]).pipe(
    map(([reply, config]) => {
      // Runs once both replies are in. An error value of the configuration has already failed the
      // stream, so an empty config here means that the account has none.
      const list: CategoryStructList = filterByQELPrefix(reply)
      if (!config) return list
      for (const struct of list.objects)
        struct.typeExists = Object.hasOwn(config.extendedTypes ?? {}, struct.systemName ?? '')
      return list
    }),
  )
