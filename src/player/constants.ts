/** Milliseconds: the step of one press of a seek key. */
export const PLAYER_SEEK_THRESHOLD_DEFAULT = 30_000
/** Milliseconds: a seek key that repeats within this time counts as held. */
export const LONGPRESS_THRESHOLD = 360
/** Milliseconds in which a held seek key crosses the whole asset. */
export const SEEK_DURATION = 10_000
export const RESUME_LIVE_TIMEOUT_MINUTES = 60
/** Milliseconds. */
export const PLAYER_MULTICAST_RELOAD_TIMEOUT = 10_000
/** Milliseconds until the player's controls and notices hide. */
export const ANIMATION_DELAY_FADE_OUT = 5000
