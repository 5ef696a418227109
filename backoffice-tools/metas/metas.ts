/*
 * Creates, lists, updates and deletes metas at the service. A refused creation fails the
 * observable, which createInitialMetas needs in order to look for an existing meta; the other
 * three give a failure as their value, so callers have to check what they receive.
 */
import { map } from 'rxjs'
import { failureAsValue, filterByQELPrefix, QEL_FEATURE_NAME, revudaClient } from '../../integration'
import {
  MetaAddAction,
  MetaDeleteAction,
  MetaListAction,
  MetaUpdateAction,
  RevudaMeta,
  type RevudaMetaFilter,
} from '../../service-client'
import { allLanguagesClient } from '../common/allLanguagesClient'
import type { FieldsOf } from '../common/FieldsOf'

export type MetaRecord = FieldsOf<typeof RevudaMeta>

export const addFeatures = (features: string | undefined, feature: string) =>
  features ? `${features},${feature}` : feature

/** Marks the meta as managed by these tools. */
export const createMeta = (fields: MetaRecord) => {
  const meta = new RevudaMeta(fields)
  // The mark is added once: 'metadata' becomes 'metadata,qelmanaged', while 'qelmanaged,metadata'
  // stays as it is.
  if (!meta.features?.includes(QEL_FEATURE_NAME)) meta.features = addFeatures(meta.features, QEL_FEATURE_NAME)
  return allLanguagesClient().request(new MetaAddAction({ meta }))
}

/**
 * The filter runs before failures become values, so it never receives an error in place of a list.
 */
export const getMetasList = (filter?: RevudaMetaFilter, managedOnly = true) =>
  revudaClient()
    .request(new MetaListAction({ filter }))
    .pipe(
      map(list => (managedOnly ? filterByQELPrefix(list) : list)),
      failureAsValue(),
    )

/**
 * Features are sent as given, without the mark that createMeta adds.
 */
export const updateMeta = (id: number, fields: MetaRecord) =>
  revudaClient()
    .request(new MetaUpdateAction({ id, meta: new RevudaMeta(fields) }))
    .pipe(failureAsValue())

export const deleteMeta = (id: number) => revudaClient().request(new MetaDeleteAction({ id })).pipe(failureAsValue())
