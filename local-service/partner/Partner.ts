import type { Catalogue, WireAsset, WireObject } from '../wire'
import type { Translation } from './translations'

export interface Meta {
  id: number
  systemName: string
  multilingualName?: Translation[]
  dataType?: string
  multipleValue?: boolean
  isProtected?: boolean
  helpText?: string
  features?: string
  dynamicData?: Record<string, WireObject>
  /** The values of an enumeration. */
  tags: string[]
}

export interface Struct {
  id: number
  systemName: string
  multilingualName?: Translation[]
  isProtected?: boolean
  /** Separated by commas. */
  metaIds?: string
  features?: string
  pluralName?: string
  dynamicData?: Record<string, WireObject>
}

export interface CategoryImage {
  id: number
  imageTypeId?: number
  /** Absent until its content is set. A path lies on this service. */
  url?: string
}

export interface CategoryItem {
  id: number
  multilingualName: Translation[]
  /** The system name of its virtual asset's struct. */
  type: string
  virtualAssetId: number
  childrenIds: number[]
  isActive: boolean
  referenceId?: string
  startDateInSeconds?: number
  endDateInSeconds?: number
  /** The collections that fill it. */
  unifiedChannels?: { id: number; type?: string }[]
  dynamicData?: Record<string, WireObject>
  images: CategoryImage[]
}

/** Which struct the virtual assets of one kind of object have. */
export interface VirtualAssetInfo {
  type?: string
  assetStructId?: number
  metaId?: number
  /** The ids of further structs, by system name. */
  extendedTypes?: Record<string, { value?: number }>
}

export interface ConfigurationGroup {
  id: number
  name?: string
  isDefault?: boolean
}

export interface Configuration {
  id: number
  configurationGroupId?: string
  appName?: string
  clientVersion?: string
  platform?: string
  isForceUpdate?: boolean
  content?: string
}

/** An operator's account on the service: what its administrator maintains. The maps go by id. */
export class Partner {
  readonly metas = new Map<number, Meta>()
  readonly structs = new Map<number, Struct>()
  readonly categories = new Map<number, CategoryItem>()
  readonly configurationGroups = new Map<number, ConfigurationGroup>()
  readonly configurations = new Map<number, Configuration>()
  virtualAssetInfos: VirtualAssetInfo[] = []

  private readonly ownAssets = new Map<number, WireAsset>()
  private merged: { shared: Catalogue; catalogue: Catalogue } | undefined

  /** The virtual assets of its categories, and whatever its administrator has added. */
  get assets(): ReadonlyMap<number, WireAsset> {
    return this.ownAssets
  }

  saveAsset(asset: WireAsset) {
    this.ownAssets.set(asset.id, asset)
    this.merged = undefined
  }

  deleteAsset(id: number) {
    this.ownAssets.delete(id)
    this.merged = undefined
  }

  /** The shared catalogue with this account's assets. A change gives a new object, because the search indexes by it. */
  catalogueWith(shared: Catalogue) {
    if (this.merged?.shared !== shared)
      this.merged = { shared, catalogue: { ...shared, assets: new Map([...shared.assets, ...this.ownAssets]) } }
    return this.merged.catalogue
  }
}
