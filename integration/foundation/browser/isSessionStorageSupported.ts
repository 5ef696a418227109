export const isSessionStorageSupported = () => {
  try {
    return typeof sessionStorage !== 'undefined' && sessionStorage !== null
  } catch {
    // A browser that blocks storage fails at the mere mention.
    return false
  }
}
