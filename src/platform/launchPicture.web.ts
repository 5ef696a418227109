/** The page has painted its own launch picture by now. A background tab gets no frames, so this waits for none. */
export const afterLaunchPicture = (run: () => void): (() => void) => {
  const timer = setTimeout(run)
  return () => clearTimeout(timer)
}
