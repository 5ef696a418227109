const WEB_SCHEMES = ['https', 'http']
const STORE_SCHEMES = ['market', 'itms-apps', 'itms-appss']

const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? ''

/** Whether an address from outside may be fetched or loaded. */
export const isWebAddress = (url: string) => WEB_SCHEMES.includes(schemeOf(url))

/** Whether an address from outside may be opened. Any other scheme could run a script, read a file or start an app. */
export const isOpenableAddress = (url: string, ownSchemes: readonly string[] = []) =>
  [...WEB_SCHEMES, ...STORE_SCHEMES, ...ownSchemes].filter(Boolean).includes(schemeOf(url))
