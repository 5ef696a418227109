/** Card shape of a rail's items. */
export enum AssetPresentationFormEnum {
  circle = 'circle',
  landscape = 'landscape',
  portrait = 'portrait',
}

/** With an image source set, each asset's own metas choose its ratio and image type. */
export enum AssetImageSourceEnum {
  manual = 'manual',
}

/** What a details page is made for. */
export enum AssetStructEnum {
  default = 'Default',
  program = 'Program',
  linear = 'Linear',
  movie = 'Movie',
  series = 'Series',
  episode = 'Episode',
  recording = 'recording',
}

/** Image ratios, width first. */
export enum AssetPresentationRatioEnum {
  '1x1' = '1x1',
  '16x9' = '16x9',
  '3x4' = '3x4',
  '2x3' = '2x3',
  '5x3' = '5x3',
}

/** The meta "LinearChannelType" of a channel. */
export enum LinearChannelType {
  mosaic = 'mosaic',
  video = 'video',
  hidden = 'hidden',
}

/** Which recordings a rail shows. */
export enum RecordingTypeEnum {
  all = 'all',
  latest = 'latest',
  series = 'series',
}

/** Which recently watched media a continue-watching rail shows. */
export enum TypesContinueWatching {
  ALL = 'ALL',
  PROGRESS = 'PROGRESS',
  DONE = 'DONE',
}

/** Sort keys of channel lists, applied in the order that a page lists them. */
export enum LCBatchesPresentationOrderEnum {
  /** Favourites first, in the order they were added. */
  fav = 'fav',
  /** Most watched first. */
  top_x = 'top_x',
  /** By channel number. */
  lcn = 'lcn',
}

export enum RatingProviderEnum {
  imdb = 'imdb',
  kp = 'kp',
  star = 'star',
  brelo = 'brelo',
  tvprofi = 'tvprofi',
  serialzone = 'serialzone',
}

/** Attributes that a search looks at; the value is the queried field. */
export enum SearchKeys {
  name = 'name',
  original_name = 'original_name',
  actors = 'actors',
  director = 'director',
}

/** Another spelling of the field, queried beside it. */
export enum AdditionalSearchKey {
  original_name = 'originalname',
}
