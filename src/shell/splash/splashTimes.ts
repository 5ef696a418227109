import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'

/** Between the end of the start and hiding the splash, in milliseconds like the others. */
export const SPLASH_MINIMAL_DISPLAY_TIME = 250
/** From the end of the device's own boot until the splash hides, however far the start has come. */
export const SPLASH_MAXIMAL_DISPLAY_TIME = 3 * ONE_MINUTE_MILLISECONDS
/** Added when the integration layer is still booting by then. */
export const SPLASH_EXTENDED_TIME = ONE_MINUTE_MILLISECONDS
