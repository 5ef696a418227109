import { firstValueFrom, from } from 'rxjs'
import { withTimeLimit } from '../client/withTimeLimit'

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))

/** Some servers name no type for a picture but "application/octet-stream", or "binary/octet-stream". */
const isPicture = (type: string) => /^(image\/|[a-z]+\/octet-stream)/i.test(type)

const load = async (url: string) => {
  const reply = await fetch(url)
  const type = reply.headers.get('content-type') ?? (reply.ok ? 'image/png' : '')
  // The status alone doesn't tell: some picture services send a stand-in picture with an error status, and the
  // sign-in page of a public network comes with status 200.
  if (!isPicture(type)) throw new Error(`The picture could not be loaded: status ${reply.status}, ${type}`)
  const bytes = new Uint8Array(await reply.arrayBuffer())
  return `data:${type};base64,${toBase64(bytes)}`
}

/** The picture as a data URL, to be kept. Fails for any page. */
export const getBase64ImageFromUrl = (url: string) => firstValueFrom(withTimeLimit(from(load(url))))
