const GESTURES = ['keydown', 'pointerup', 'click']

const isNamed = (error: unknown, name: string): boolean => error instanceof DOMException && error.name === name

/** Unmuting without a gesture that the browser counts would pause the video. Escape doesn't count. */
const unmuteOnGesture = (video: HTMLVideoElement): void => {
  const listening = new AbortController()
  const unmute = (): void => {
    if (navigator.userActivation?.hasBeenActive === false) return
    listening.abort()
    video.muted = false
  }
  for (const name of GESTURES) window.addEventListener(name, unmute, { capture: true, signal: listening.signal })
}

/** False if the browser's policy forbids it. A later pause or load aborts the call, and media errors come as events. */
const isAllowedToPlay = (video: HTMLVideoElement): Promise<boolean> =>
  video.play().then(
    () => true,
    error => !isNamed(error, 'NotAllowedError'),
  )

/** Plays, without sound until the first gesture where the browser demands one. False if even that is forbidden. */
export const playDespitePolicy = async (video: HTMLVideoElement, isStillWanted: () => boolean): Promise<boolean> => {
  if ((await isAllowedToPlay(video)) || !isStillWanted()) return true
  if (video.muted) return false
  video.muted = true
  unmuteOnGesture(video)
  return isAllowedToPlay(video)
}
