import { EventEmitter } from 'eventemitter3'
import { observable } from 'mobx'

export const RESUME_LIVE_TIMEOUT_MINUTES = 60

/** What the player shares with the rest of the application. */
export class PlayerStore {
  /** Minutes that a paused playback waits before it is given up. */
  resumeLiveTimeout = RESUME_LIVE_TIMEOUT_MINUTES
  /** The last visibility sent to the player. */
  isPlayerVisible = false
  /** From 0 to 1. */
  @observable accessor volume = 1
  /** Seeking, pausing and replaying are refused. */
  @observable accessor disableActions = false
  /** The tracks of the current load are known. */
  @observable accessor tracksLoaded = false
  /** The picture is in the home page's inline player, not on the player screen. */
  @observable accessor maxiActive = true
  /** The inline player's frame, in layout units. */
  @observable accessor maxiPlayerWidth = 0
  @observable accessor maxiPlayerHeight = 0
  @observable accessor maxiPlayerYOffset = 0
  /** Tells the outcome of a load to those who wait for it. */
  readonly onEvent = new EventEmitter<'canPlay' | 'playing' | 'loadMediaFailed' | 'error'>()
}

export const playerStore = new PlayerStore()
