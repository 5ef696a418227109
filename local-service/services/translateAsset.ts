import { MEDIA_TYPES } from '../catalogue/mediaTypes'
import { translate } from '../operator/germanNames'
import type { WireAsset } from '../wire'

const TEXT_METAS = ['PriceDescription', 'Disclaimer']

const TRANSLATED_TYPES: number[] = [MEDIA_TYPES.Linear, MEDIA_TYPES.Package, MEDIA_TYPES.in_application_link_asset]

/** Channels, packages and links have German texts; programmes, films and series keep their titles. */
export const translateAsset = (asset: WireAsset, language: string | undefined): WireAsset => {
  if (language !== 'de' || !TRANSLATED_TYPES.includes(asset.type)) return asset
  const description = asset.description && translate(asset.description, language)
  const metas = Object.entries(asset.metas).map(([name, meta]) => [
    name,
    TEXT_METAS.includes(name) ? { ...meta, value: translate(String(meta.value), language) } : meta,
  ])
  return { ...asset, name: translate(asset.name, language), description, metas: Object.fromEntries(metas) }
}
