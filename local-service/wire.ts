/** An object in wire format: `objectType` and the service's own field names. */
export interface WireObject {
  objectType: string
  [field: string]: unknown
}

/** A film, series, episode, channel, programme, recording, category page: anything that `asset/list` returns. */
export interface WireAsset extends WireObject {
  id: number
  /** The media type's number; 0 for programmes. */
  type: number
  name: string
  description?: string
  images: WireObject[]
  mediaFiles: WireObject[]
  metas: Record<string, WireObject>
  tags: Record<string, WireObject>
  /** Seconds since the epoch, as are all times on the wire. */
  startDate?: number
  endDate?: number
  createDate: number
  updateDate: number
  externalId: string
}

/** The content of a rail: a fixed list of assets or a query, in the order given. */
export interface Collection {
  id: number
  name: string
  assetIds?: number[]
  wsql?: string
  orderBy?: string
  metaData?: Record<string, WireObject>
}

/** The products that unlock an asset, by their ids in `commerce/products.ts`. Any one of them is enough. */
export interface Offer {
  /** Plans that include it. */
  subscriptions?: string[]
  /** Rental products, in display order. */
  rentals?: string[]
}

/** The demo operator's content, the same at every start on the same day. */
export interface Catalogue {
  /** Everything but programmes and recordings, by asset id. */
  assets: Map<number, WireAsset>
  /** Channels in the order of their numbers. */
  channels: WireAsset[]
  /** A channel's programmes over the guide's two weeks, by start. */
  programmes(channelAssetId: number): WireAsset[]
  programme(id: number): WireAsset | undefined
  collections: Map<number, Collection>
  /** By asset id. An asset without an entry is free; a programme has its channel's offer. */
  offers?: Map<number, Offer>
}
