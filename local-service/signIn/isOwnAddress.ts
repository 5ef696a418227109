import manifest from '../../app.json' with { type: 'json' }

/** Whether a sign-in may send its code there: to the application, or to a page on this computer. */
export const isOwnAddress = (address = '') => {
  if (!URL.canParse(address)) return false
  const { protocol, hostname } = new URL(address)
  return (
    protocol === `${manifest.expo.scheme}:` || (protocol === 'http:' && ['localhost', '127.0.0.1'].includes(hostname))
  )
}
