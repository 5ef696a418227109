/*
 * Translates an asset for German viewers and returns it untouched for any other language. Tags and
 * a few text metas are translated for all types, but name, description and pictures only for the
 * types in NAMED_TYPES. The results are new objects, so the asset passed in keeps its own name and
 * metas.
 */
import { MEDIA_TYPES } from '../catalogue/mediaTypes'
import { slug } from '../catalogue/pictureKeys'
import { translate } from '../operator/germanNames'
import { translateTags } from '../operator/germanTags'
import type { WireAsset, WireObject } from '../wire'

const TEXT_METAS = ['PriceDescription', 'Disclaimer', 'ContentMarkerText']

const NAMED_TYPES: number[] = [MEDIA_TYPES.Linear, MEDIA_TYPES.Package, MEDIA_TYPES.in_application_link_asset]

const translateMetas = (metas: WireAsset['metas'], language: string) => {
  // Only metas that the asset has are replaced, so no empty ones appear.
  const texts = TEXT_METAS.flatMap(name => {
    const meta = metas[name]
    return meta ? [[name, { ...meta, value: translate(String(meta.value), language) }]] : []
  })
  // With nothing to translate, the same metas object is passed on without a copy.
  return texts.length ? { ...metas, ...Object.fromEntries(texts) } : metas
}

/** The logo of a channel and the picture of a package show the name. */
const renamePicture = (image: WireObject, from: string, to: string) => ({
  ...image,
  url: String(image.url).replace(`-${slug(from)}/`, `-${slug(to)}/`),
})

/** Programmes, films and series keep their titles and texts. */
export const translateAsset = (asset: WireAsset, language: string | undefined): WireAsset => {
  if (language !== 'de') return asset
  const described = { ...asset, metas: translateMetas(asset.metas, language), tags: translateTags(asset.tags) }
  if (!NAMED_TYPES.includes(asset.type)) return described
  // If the translated name is the same, the pictures stay as they are, since their URLs contain
  // the name's slug.
  const name = translate(asset.name, language)
  return {
    ...described,
    name,
    description: asset.description && translate(asset.description, language),
    images: name === asset.name ? asset.images : asset.images.map(image => renamePicture(image, asset.name, name)),
  }
}
