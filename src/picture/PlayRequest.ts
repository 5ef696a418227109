import type { PlayoutParams } from '@integration'
import type { PlayerParams } from '@/platform/player/commands'
import type { StartPosition } from './StartPosition'

export interface PlayRequest {
  /** Without them the playout session stays as it is. */
  playoutParams?: PlayoutParams | undefined
  playerParams: PlayerParams
  startPosition?: StartPosition | undefined
  /** True by default. */
  resetStore?: boolean
  /** Shows the first picture, and waits for the viewer to resume. */
  isPaused?: boolean | undefined
  /** The application starts it by itself. Over a page it opens no PIN popup. */
  isUnasked?: boolean | undefined
}
