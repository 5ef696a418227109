import { map } from 'rxjs'
import type { RevudaAsset } from '../../../service-client'
import { getAssetsByChannelId } from '../../catalogue/assets/getAssetsByChannelId'
import type { ButtonTypes, TypeOfApplicationLink } from '../../foundation/constants/categoryTree'
import { normalizeCategoryMetas } from '../../foundation/metadata/plainMetadata'

/** A button of the login page. */
export interface NormalizedLoginAsset {
  id?: number
  title?: string
  inAppLink?: string
  typeOfAppLink?: `${TypeOfApplicationLink}`
  image?: string
  type?: `${ButtonTypes}`
}

export const assetToLoginAsset = ({ id, name, images, metas }: RevudaAsset): NormalizedLoginAsset => {
  const { in_app_link, type_of_app_link, button_type } = normalizeCategoryMetas(metas)
  return {
    id,
    title: name,
    inAppLink: in_app_link as string | undefined,
    typeOfAppLink: type_of_app_link as NormalizedLoginAsset['typeOfAppLink'],
    image: images[0]?.url,
    type: button_type as NormalizedLoginAsset['type'],
  }
}

/** The operator keeps the buttons as assets of one collection. */
export const getLoginAssets = (channelId: number) =>
  getAssetsByChannelId({ channelId, pageIndex: 1, pageSize: 1000 }).pipe(
    map(list => (list?.objects ?? []).map(assetToLoginAsset)),
  )
