import { firstValueFrom, from } from 'rxjs'
import { withTimeLimit } from '../client/withTimeLimit'

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))

const load = async (url: string) => {
  const reply = await fetch(url)
  const type = reply.headers.get('content-type')
  // Some picture services send a stand-in picture together with an error status.
  if (!reply.ok && !type?.startsWith('image/'))
    throw new Error(`The picture could not be loaded: status ${reply.status}`)
  const bytes = new Uint8Array(await reply.arrayBuffer())
  return `data:${type ?? 'image/png'};base64,${toBase64(bytes)}`
}

/** The picture as a data URL, to be kept. Fails for an error page. */
export const getBase64ImageFromUrl = (url: string) => firstValueFrom(withTimeLimit(from(load(url))))
