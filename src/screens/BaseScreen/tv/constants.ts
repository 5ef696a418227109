/** Milliseconds that the column takes from rail to rail, and a rail from card to card. */
export const BASE_THROTTLE_KEY_EVENT = 250
