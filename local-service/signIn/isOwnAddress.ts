import { networkInterfaces } from 'node:os'
import manifest from '../../app.json' with { type: 'json' }

/** Whether a redirect URI is allowed: the application's scheme, or a page on this computer. */
export const isOwnAddress = (address = '') => {
  if (!URL.canParse(address)) return false
  const { protocol, hostname } = new URL(address)
  const isThisComputer = () =>
    hostname === 'localhost' ||
    Object.values(networkInterfaces()).some(addresses => addresses?.some(({ address }) => address === hostname))
  return protocol === `${manifest.expo.scheme}:` || (protocol === 'http:' && isThisComputer())
}
