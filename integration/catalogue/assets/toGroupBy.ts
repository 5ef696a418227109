import { RevudaAssetMetaOrTagGroupBy } from '../../../service-client/types/assets'

/** The grouping of a filter, by the name of a meta or tag; none without a name. */
export const toGroupBy = (name?: string) => (name ? [new RevudaAssetMetaOrTagGroupBy({ value: name })] : undefined)
