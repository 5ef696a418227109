export enum CookieNameEnum {
  /** "true" once the viewer has accepted cookies. */
  acceptCookie = 'accept_cookie',
  /** Details of the consent: {ip, date, userAgent, userId}. */
  cookiesPromt = 'cookies_promt',
}

/** False on devices: there is no document outside a browser. */
export const checkDocumentExist = () => typeof document !== 'undefined'

/** Undefined on devices and for a missing cookie. */
export const getCookie = (name: string): string | undefined => {
  if (!checkDocumentExist()) return undefined
  const beginning = `${name}=`
  const value = document.cookie
    .split('; ')
    .find(cookie => cookie.startsWith(beginning))
    ?.slice(beginning.length)
    .split(';')[0]
  if (value === undefined) return undefined
  try {
    return decodeURIComponent(value)
  } catch {
    // Another page wrote it without encoding, "100%" for one.
    return value
  }
}

export type CookieAttributes = Record<string, string | number | boolean>

/** An attribute that is empty, false or 0 is written without a value. Does nothing on devices. */
export const setCookie = (name: string, value: string, attributes: CookieAttributes = {}) => {
  if (!checkDocumentExist()) return
  const written = Object.entries({ path: '/', ...attributes }).map(([key, detail]) =>
    detail ? `${key}=${detail}` : key,
  )
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API exists only on secure pages, and answers late.
  document.cookie = [`${encodeURIComponent(name)}=${encodeURIComponent(value)}`, ...written].join('; ')
}
