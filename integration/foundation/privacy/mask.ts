/**
 * The one place that keeps secrets out of logs, records and reports: tokens, passwords, PINs, keys and
 * MAC addresses. Everything that is logged or reported passes `maskSecrets` first.
 */
export const MASK = '***'

const SECRET_NAME = new RegExp(
  `(?:^|_)(?:${[
    'zs',
    'jwt',
    'otp',
    'cvv',
    'ckey',
    'pwd',
    'pass(?:wd|word|code|phrase)s?',
    'pins?(?:_codes?)?',
    'secrets?',
    'tokens?(?:_id|_hash)?',
    '(?:api|access|private|signing|mobile|encryption)_?keys?',
    'credentials?',
    'authori[sz]ation',
    'signature',
    'code_verifier',
    'device_code',
    'mac(?:_?address(?:es)?|_?lan|_?wi_?fi)?',
    'launch_?darkly',
  ].join('|')})$|^(?:set_)?cookie$`,
)

/** Whether what stands under this name is secret: `newPin`, `app_token`, `X-Api-Key`, but not `pinForPurchase`. */
export const isSecretName = (name: string) =>
  SECRET_NAME.test(
    name
      .replace(/([a-z\d])([A-Z])|([A-Z])(?=[A-Z][a-z])/g, '$1$3_$2')
      .replace(/[^A-Za-z\d]+/g, '_')
      .toLowerCase(),
  )

// A name with its value as queries, forms, headers and JSON have them. The closing quote of a cut text may be missing.
// The look behind keeps long texts without pairs, such as images, from taking quadratic time.
const PAIR =
  /(?<![\w-])([\w-]+)(\\*["']?\s*[:=]\s*)(\\+".*?(?:\\+"|$)|"(?:[^"\\]|\\.)*"?|'[^']*'?|\[[^\]]*\]?|\{[^}]*\}?|[^\s&;,"'<>{}[\]?#\\]+)/g

const maskEncoded = (value: string) => {
  if (!value.includes('%')) return value
  try {
    const decoded = decodeURIComponent(value)
    const masked = maskText(decoded)
    return masked === decoded ? value : encodeURIComponent(masked)
  } catch {
    // A stray percent sign: not encoded after all.
    return value
  }
}

const maskPairs = (text: string): string =>
  text.replace(PAIR, (_, name: string, separator: string, value: string) => {
    if (!isSecretName(name)) return name + separator + maskEncoded(maskPairs(value))
    const quote = /^\\*["']/.exec(value)?.[0] ?? ''
    return name + separator + quote + MASK + quote
  })

const PATTERNS: [RegExp, string][] = [
  [/(:\/\/[^\s/:@]+:)[^\s/@]+@/g, `$1${MASK}@`],
  [/\b(Bearer|Basic)\s+[\w.~+/=-]+/gi, `$1 ${MASK}`],
  // The one-time code that a sign-in page sends back.
  [/([?&]code=)[^&#\s"']+/g, `$1${MASK}`],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, MASK],
  [/\b[\da-f]{2}(?=([:-]|%3A))(?:\1[\da-f]{2}){5}\b/gi, MASK],
  // A MAC address without its colons, as some services have it in their paths.
  [/(?<=\/)[\da-f]{12}(?![\w-])|(?<![\w-])(?=\d*[a-f]+\d)[\da-f]{12}(?![\w-])/gi, MASK],
]

const maskJson = (text: string) => {
  if (!/^\s*[[{]/.test(text)) return undefined
  try {
    const value = JSON.parse(text)
    const masked = JSON.stringify(maskSecrets(value))
    // Keep the original string where possible: serialising again changes its formatting and rounds very long numbers.
    return masked === JSON.stringify(value) ? text : masked
  } catch {
    return undefined
  }
}

const HTML_ENTITIES: [RegExp, string][] = [
  [/&(?:amp|#0*38|#x0*26);/gi, '&'],
  [/&(?:quot|#0*34|#x0*22);/gi, '"'],
  [/&(?:apos|#0*39|#x0*27);/gi, "'"],
]

/** A gateway's error page may echo the request with its quotes escaped. */
const maskHtml = (text: string) => {
  const decoded = HTML_ENTITIES.reduce((result, [entity, character]) => result.replace(entity, character), text)
  if (decoded === text) return undefined
  const masked = maskText(decoded)
  return masked === decoded ? text : masked
}

/** For addresses, request bodies, JSON and messages. */
export const maskText = (text: string): string =>
  maskJson(text) ??
  maskHtml(text) ??
  maskPairs(PATTERNS.reduce((masked, [pattern, mask]) => masked.replace(pattern, mask), text))

const isEmpty = (value: unknown) => value === undefined || value === null || value === '' || typeof value === 'boolean'

const maskFields = (source: object, copies: Map<object, unknown>, target: Record<string, unknown> = {}) => {
  const fields = source as Record<string, unknown>
  const label = fields.key ?? fields.name
  const isSecretPair = typeof label === 'string' && isSecretName(label)
  for (const [name, value] of Object.entries(fields)) {
    const isSecret = isSecretName(name) || (isSecretPair && name === 'value')
    // Empty values stay visible: that a secret is missing helps debugging.
    target[name] = isSecret && !isEmpty(value) ? MASK : copy(value, copies)
  }
  return target
}

const maskError = (error: Error, copies: Map<object, unknown>) => {
  const masked = Object.create(Object.getPrototypeOf(error))
  copies.set(error, masked)
  const describe = (name: string, value: unknown) =>
    Object.defineProperty(masked, name, { value, enumerable: false, configurable: true, writable: true })
  describe('message', maskText(error.message))
  describe('stack', error.stack && maskText(error.stack))
  if (error.cause !== undefined) describe('cause', copy(error.cause, copies))
  return maskFields(error, copies, masked)
}

const copy = (value: unknown, copies: Map<object, unknown>): unknown => {
  if (typeof value === 'string') return maskText(value)
  if (typeof value !== 'object' || value === null) return value
  if (copies.has(value)) return copies.get(value)
  if (value instanceof Error) return maskError(value, copies)
  if (value instanceof URL || value instanceof URLSearchParams) return maskText(String(value))
  if (value instanceof Map) return maskFields(Object.fromEntries(value), copies)
  if (value instanceof Date || ArrayBuffer.isView(value) || value instanceof ArrayBuffer) return value
  if (Array.isArray(value) || value instanceof Set) {
    const list: unknown[] = []
    copies.set(value, list)
    for (const element of value) list.push(copy(element, copies))
    return list
  }
  const record = {}
  copies.set(value, record)
  return maskFields(value, copies, record)
}

/** A copy with every secret covered, however deep; errors stay errors. */
export const maskSecrets = (value: unknown): unknown => copy(value, new Map())
