import type { RevudaAssetStructListResponse, RevudaMetaListResponse } from '../../../service-client'
import { CATEGORY_ID_SYSTEM_NAME, MAIN_VIRTUAL_ASSET_STRUCT_NAME, QEL_FEATURE_NAME } from '../constants/metadata'

const OWN_NAMES = [CATEGORY_ID_SYSTEM_NAME, MAIN_VIRTUAL_ASSET_STRUCT_NAME]

/** Keeps only the entries that the catalogue tools manage. */
export const filterByQELPrefix = <T extends RevudaMetaListResponse | RevudaAssetStructListResponse>(list: T): T => {
  const isManaged = ({ features, systemName = '' }: { features?: string; systemName?: string }) =>
    features?.includes(QEL_FEATURE_NAME) || OWN_NAMES.includes(systemName)
  list.objects = (list.objects as T['objects'][number][]).filter(isManaged) as T['objects']
  list.totalCount = list.objects.length
  return list
}
