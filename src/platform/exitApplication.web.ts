/** A page may close only a window that a script opened; any other is left blank. */
export const exitApplication = (): void => {
  window.close()
  window.location.assign('about:blank')
}
