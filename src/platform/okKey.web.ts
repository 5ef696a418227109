/** Calls back for Enter, whatever has the focus: for a view that can't rely on the application's own keys and focus. */
export const onOkKey = (handle: () => void): (() => void) => {
  const listen = ({ key }: KeyboardEvent): void => {
    if (key === 'Enter') handle()
  }
  window.addEventListener('keyup', listen, true)
  return () => window.removeEventListener('keyup', listen, true)
}
