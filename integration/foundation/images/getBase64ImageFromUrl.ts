import { firstValueFrom, from } from 'rxjs'
import { withTimeLimit } from '../client/withTimeLimit'

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))

const load = async (url: string) => {
  const reply = await fetch(url)
  if (!reply.ok) throw new Error(`The picture could not be loaded: status ${reply.status}`)
  const bytes = new Uint8Array(await reply.arrayBuffer())
  return `data:${reply.headers.get('content-type') ?? 'image/png'};base64,${toBase64(bytes)}`
}

/** The picture as a data URL, to be kept. Fails for anything but a picture's own reply: an error page isn't one. */
export const getBase64ImageFromUrl = (url: string) => firstValueFrom(withTimeLimit(from(load(url))))
