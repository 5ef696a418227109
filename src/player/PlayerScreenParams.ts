import type { StartPosition } from '@/picture/StartPosition'

export type PlayerScreenParams = {
  startPosition?: StartPosition
  /** The external id of a channel or a programme, to play in place of an asset. */
  externalId?: string
  /** With `externalId`: live, not as catch-up. */
  isLive?: boolean
  fromMosaic?: boolean
  /** Takes the place of the current route. */
  replace?: boolean
}

declare module '@/navigation/RouteParams' {
  interface ParamsByRoute {
    PlayerScreen: PlayerScreenParams | undefined
  }
}
