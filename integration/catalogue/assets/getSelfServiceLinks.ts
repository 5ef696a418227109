import { map, type Observable } from 'rxjs'
import type { RevudaAssetListResponse } from '../../../service-client/types/assets'
import { normalizeCategoryMetas } from '../../foundation/metadata/plainMetadata'
import { getAssetsByChannelId } from './getAssetsByChannelId'

/** A link to the operator's self-service portal: bills, settings, help. */
export interface SelfServiceLink {
  id?: number
  name?: string
  inAppLink?: string
  link?: string
  description: string
}

export const parseSelfServiceLinks = ({ objects }: Pick<RevudaAssetListResponse, 'objects'>): SelfServiceLink[] =>
  (objects ?? []).map(({ id, name, metas, description = '' }) => {
    const link = normalizeCategoryMetas(metas).in_app_link as string | undefined
    return { id, name, inAppLink: link, link, description }
  })

/** The operator keeps the links as assets of one collection. */
export const getSelfServiceLinks = (channelId: number): Observable<SelfServiceLink[]> =>
  getAssetsByChannelId({ channelId }).pipe(map(parseSelfServiceLinks))
