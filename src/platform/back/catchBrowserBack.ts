/** The state of an extra history entry on top of the page's own, so that the browser's Back stays in the page. */
const GUARD = 'backGuard'

/** Calls `onBack` for the browser's Back, and leaves the page if it returns false. Returns the function that stops it. */
export const catchBrowserBack = (onBack: () => boolean): (() => void) => {
  const addGuard = (): void => {
    if (history.state !== GUARD) history.pushState(GUARD, '')
  }

  const onPopState = ({ state }: PopStateEvent): void => {
    if (state === GUARD) return
    // Not pushState: browsers skip entries that were added without a touch since the last Back.
    if (onBack()) history.forward()
    else history.back()
  }

  addGuard()
  window.addEventListener('popstate', onPopState)
  // The guard is gone after a Back that had no earlier page to leave to.
  window.addEventListener('click', addGuard, true)
  return () => {
    window.removeEventListener('popstate', onPopState)
    window.removeEventListener('click', addGuard, true)
  }
}
