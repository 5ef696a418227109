import { Age } from '@integration'
import {
  RevudaBookmarkActionType as Action,
  RevudaBookmark,
  RevudaBookmarkPlayerData,
} from '../../../../service-client/types/viewer'
import type { GetRenewingClient, LoadOptions, OttAnalyticsConfig } from '../commands'
import { type BookmarkSender, STREAM_TIMEOUT_MS } from './BookmarkSender'
import { type CallService, createServiceCaller } from './serviceClient'

/** A channel's streams break off for all its viewers at once, who must not all report it at once. */
const BREAK_SPREAD_MS = 4000

export interface ViewedAsset {
  id: string
  type: LoadOptions['assetType']
  fileId: number | undefined
}

/** What the reporter reads when it sends. */
export interface Playhead {
  readonly position: number
  readonly isChannel: boolean
}

/** Reports one load's viewing as bookmarks: a mark when it starts, pauses or ends, and hits while it runs. */
export class ViewingReporter {
  private readonly callService: CallService
  private lastMark: Action | undefined
  private readonly markAge = new Age(STREAM_TIMEOUT_MS)
  private hitTimer: ReturnType<typeof setInterval> | undefined

  constructor(
    private readonly config: OttAnalyticsConfig,
    private readonly asset: ViewedAsset,
    private readonly playhead: Playhead,
    private readonly sender: BookmarkSender,
    getRenewingClient: GetRenewingClient | undefined,
  ) {
    const { baseUrl, partnerId, zs } = config
    const endpointUrl = baseUrl.replace(/\/api_v3\/?$/, '')
    this.callService = createServiceCaller({ endpointUrl, partnerId, zs, getRenewingClient })
  }

  private get isRunning(): boolean {
    return this.lastMark === Action.firstPlay || this.lastMark === Action.play
  }

  played(): void {
    if (this.isRunning) return
    this.mark(this.lastMark ? Action.play : Action.firstPlay)
    const { timerInterval, disableMediaHit, experimentalLiveMediaHit } = this.config
    if (disableMediaHit || !(timerInterval > 0) || (this.playhead.isChannel && !experimentalLiveMediaHit)) return
    this.hitTimer = setInterval(() => this.send(Action.hit), timerInterval * 1000)
  }

  paused(): void {
    if (this.isRunning) this.mark(Action.pause)
  }

  /** Leaving a paused film sends nothing, so its new place must be known before. */
  moved(): void {
    if (this.lastMark === Action.pause && !this.playhead.isChannel) this.mark(Action.pause)
  }

  finished(): void {
    this.mark(Action.finish)
  }

  /** A load that never played leaves the earlier bookmark alone, and a finished one stays finished. */
  stopped(hasBrokenOff = false): void {
    // The service no longer counts a stream after a long pause, and another device may have gone on with the title.
    const isForgotten = this.lastMark === Action.pause && this.markAge.isOver
    if (this.lastMark && this.lastMark !== Action.finish && !isForgotten)
      this.mark(Action.stop, hasBrokenOff && this.playhead.isChannel ? Math.random() * BREAK_SPREAD_MS : 0)
  }

  private mark(action: Action, delayMs = 0): void {
    this.lastMark = action
    this.markAge.begin()
    clearInterval(this.hitTimer)
    if (!this.config.disableMediaMark) this.send(action, delayMs)
  }

  private send(action: Action, delayMs = 0): void {
    const { id, type, fileId } = this.asset
    const { position, isChannel } = this.playhead
    const bookmark = new RevudaBookmark({
      id,
      type,
      position: isChannel ? 0 : Math.floor(position),
      programId: Number(this.config.epgId) || undefined,
      playerData: new RevudaBookmarkPlayerData({ action, fileId }),
    })
    this.sender.send({ callService: this.callService, bookmark, isChannel, delayMs })
  }
}
