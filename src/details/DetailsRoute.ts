import type { MediaType } from '@integration'
import { PLAYER_CONTEXT } from '@/player/letsPictureThrough'
import type { StaticMetadata } from './metadata/DetailsMetadata'

export enum DetailsScreenType {
  single = 'single',
  series = 'series',
  episode = 'episode',
}

/** Where details were opened from, unless it was a rail or a page: these pass their subtype. */
export const DetailsContexts = {
  player: PLAYER_CONTEXT,
  allEpisodesButton: 'allEpisodesButton',
  /** A programme of a mosaic stream, known only by its external id. */
  mosaicProgram: 'mosaicProgram',
} as const

export type DetailsContext = string

/** Maps in both directions. */
export const EpisodesRailsSubtypes = {
  seriesAdditionalRail: 'series_additional_rail',
  recordAdditionalRail: 'record_additional_rail',
  series_additional_rail: 'seriesAdditionalRail',
  record_additional_rail: 'recordAdditionalRail',
} as const

export const isEpisodesRailContext = (context: DetailsContext | undefined): boolean =>
  context !== undefined && Object.hasOwn(EpisodesRailsSubtypes, context)

/** What the screen shows of the pressed asset before the service has answered. */
export interface NormalizedInitialAsset {
  id: number
  mediaType?: `${MediaType}`
  isRecord: boolean
  isMosaic: boolean
  seriesId?: string
  /** Of an episode, when the details show its series. */
  seasonNumber?: number
  /** The asset is an episode, and the details of its series offer to play it. */
  isEpisode?: boolean
  staticMetadata: StaticMetadata
}

/** The parameters of both details routes. They hold no entities. */
export type DetailsRouteParams = {
  context?: DetailsContext
  type?: DetailsScreenType
  initialAsset?: NormalizedInitialAsset
  externalId?: string
}

declare module '@/navigation/RouteParams' {
  interface ParamsByRoute {
    DetailsScreen: DetailsRouteParams
    DetailsScreenOverlay: DetailsRouteParams
  }
}
