/** In the browser the video element lies outside the view tree and follows `setFrame` by itself. */
export const AndroidPlayerSurface = () => null
