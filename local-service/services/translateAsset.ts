import { MEDIA_TYPES } from '../catalogue/mediaTypes'
import { translate } from '../operator/germanNames'
import type { WireAsset } from '../wire'

const TEXT_METAS = ['PriceDescription', 'Disclaimer']

/** Channels and packages have German texts; programmes, films and series keep their titles. */
export const translateAsset = (asset: WireAsset, language: string | undefined): WireAsset => {
  if (language !== 'de' || (asset.type !== MEDIA_TYPES.Linear && asset.type !== MEDIA_TYPES.Package)) return asset
  const description = asset.description && translate(asset.description, language)
  const metas = Object.entries(asset.metas).map(([name, meta]) => [
    name,
    TEXT_METAS.includes(name) ? { ...meta, value: translate(String(meta.value), language) } : meta,
  ])
  return { ...asset, name: translate(asset.name, language), description, metas: Object.fromEntries(metas) }
}
