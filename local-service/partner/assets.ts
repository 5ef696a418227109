/*
 * Makes blank assets and applies a request's fields to existing ones. changeAsset leaves its
 * argument untouched and returns a new object, which the caller has to store. A new asset
 * therefore passes through createAsset first and changeAsset second.
 */
import { toTags } from '../catalogue/wireValues'
import type { WireAsset, WireObject } from '../wire'
import { givenFields } from './records'
import { type Translation, textIn } from './translations'

/** An asset as a request writes it. */
export interface AssetFields {
  type?: number
  multilingualName?: Translation[]
  multilingualDescription?: Translation[]
  metas?: Record<string, WireObject>
  tags?: Record<string, { objects?: { multilingualValue?: Translation[] }[] }>
  externalId?: string
  startDate?: number
  endDate?: number
  status?: boolean
}

export const createAsset = (id: number, type: number, now: number): WireAsset => ({
  objectType: 'RevudaMediaAsset',
  id,
  type,
  name: '',
  images: [],
  mediaFiles: [],
  metas: {},
  tags: {},
  createDate: now,
  updateDate: now,
  externalId: `asset-${id}`,
})

/** Metas and tags that the request doesn't name stay. Of each text, only the first translation is kept. */
export const changeAsset = (asset: WireAsset, fields: AssetFields, now: number): WireAsset => {
  // Reduces each tag to a list of plain texts for toTags. A tag without objects gives an empty
  // list.
  const tags = Object.entries(fields.tags ?? {}).map(([name, { objects = [] }]) => [
    name,
    objects.map(({ multilingualValue }) => textIn(multilingualValue)),
  ])
  // A tag that the request names is dropped here, so that its new values replace the old ones
  // instead of joining them.
  const keptTags = Object.entries(asset.tags).filter(([name]) => !fields.tags?.[name])
  // An empty or missing text keeps the old one, as || skips ''. A date given as null is cleared:
  // givenFields returns its key with undefined, which the spread writes over the old value.
  return {
    ...asset,
    ...givenFields(fields, ['startDate', 'endDate', 'status']),
    name: textIn(fields.multilingualName) || asset.name,
    description: textIn(fields.multilingualDescription) || asset.description,
    externalId: fields.externalId || asset.externalId,
    metas: { ...asset.metas, ...fields.metas },
    tags: { ...Object.fromEntries(keptTags), ...toTags(Object.fromEntries(tags)) },
    updateDate: now,
  }
}
