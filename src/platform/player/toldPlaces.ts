/**
 * The place in seconds that the service has last taken from this device, by the title's or the recording's id. Where the
 * service has another one by now, another device has gone on with it.
 */
export const toldPlaces = new Map<string, number>()
