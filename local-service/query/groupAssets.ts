import type { WireAsset } from '../wire'
import { type QueryContext, readField } from './compileQuery'

export interface AssetGroup {
  /** The group's value of the field; undefined for an asset that lacks the field. */
  value?: string
  assets: WireAsset[]
}

/** Groups keep the order of their first members. An asset with several values of a tag is in several groups. */
export const groupAssets = (
  assets: WireAsset[],
  field: string,
  context: QueryContext,
  withoutValue: 'alone' | 'omitted',
): AssetGroup[] => {
  const readValue = readField(field.toLowerCase(), context)
  const groups = new Map<string | WireAsset, AssetGroup>()
  for (const asset of assets) {
    let isGrouped = false
    readValue(asset, found => {
      if (found === undefined || found === '') return false
      isGrouped = true
      const value = String(found)
      const group = groups.get(value)
      if (group) group.assets.push(asset)
      else groups.set(value, { value, assets: [asset] })
      return false
    })
    if (!isGrouped && withoutValue === 'alone') groups.set(asset, { assets: [asset] })
  }
  return [...groups.values()]
}
