export const RESUME_LIVE_TIMEOUT_MINUTES = 60

/** What the player shares with the rest of the application. */
export class PlayerStore {
  /** Minutes that a paused playback waits before it is given up. */
  resumeLiveTimeout = RESUME_LIVE_TIMEOUT_MINUTES
}

export const playerStore = new PlayerStore()
