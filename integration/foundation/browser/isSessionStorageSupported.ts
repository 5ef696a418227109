export const isSessionStorageSupported = () => {
  try {
    return typeof sessionStorage !== 'undefined' && sessionStorage !== null
  } catch {
    // A browser that blocks storage throws on any access to it.
    return false
  }
}
