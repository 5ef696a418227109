import { getStaticAssetsUrl } from '../../localization/i18n'

/** The operator keeps the layouts for forms in `stb`, and those for the search in `smart`. Never rejects. */
export const fetchLayoutFile = async (folder: 'stb' | 'smart', name: string): Promise<unknown> => {
  try {
    const reply = await fetch(`${getStaticAssetsUrl()}assets/${folder}/keyboards/${encodeURIComponent(name)}.json`)
    return reply.ok ? await reply.json() : undefined
  } catch {
    // An operator may have no layout for a language.
    return undefined
  }
}
