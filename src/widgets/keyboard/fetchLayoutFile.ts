import { insist } from '@integration'
import { getStaticAssetsUrl } from '@/localization/i18n'

/** A viewer waits for the keys. */
const LIMIT_MS = 2500

const download = async (url: string): Promise<unknown> => {
  const controller = new AbortController()
  const limit = setTimeout(() => controller.abort(), LIMIT_MS)
  try {
    const reply = await fetch(url, { signal: controller.signal })
    // An operator may have no layout for a language.
    if (reply.status === 404) return undefined
    if (!reply.ok) throw new Error(`The keyboard could not be loaded: status ${reply.status}`)
    return await reply.json()
  } finally {
    clearTimeout(limit)
  }
}

/** The operator keeps the layouts for forms in `stb`, and those for the search in `smart`. Undefined if there is none. */
export const fetchLayoutFile = (folder: 'stb' | 'smart', name: string): Promise<unknown> => {
  const url = `${getStaticAssetsUrl()}assets/${folder}/keyboards/${encodeURIComponent(name)}.json`
  return insist(() => download(url))
}
