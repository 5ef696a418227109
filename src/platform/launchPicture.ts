/** Calls `run` once the first frame is on the screen. Returns the function that cancels it. */
export const afterLaunchPicture = (run: () => void): (() => void) => {
  const frame = requestAnimationFrame(run)
  return () => cancelAnimationFrame(frame)
}
