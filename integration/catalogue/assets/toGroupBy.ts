import { RevudaAssetMetaOrTagGroupBy } from '../../../service-client/types/assets'

/** A filter's `groupBy` for a meta or tag name; no grouping for an empty name. */
export const toGroupBy = (name?: string) => (name ? [new RevudaAssetMetaOrTagGroupBy({ value: name })] : undefined)
