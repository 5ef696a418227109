/** A field of an action's reply, such as `['result', 'objects', '[]', 'images']`. "[]" is an entry of a list. */
export interface ReplyField {
  action: string
  path: readonly string[]
}

export const HARMS = ['left out', 'null', 'another type'] as const
export type Harm = (typeof HARMS)[number]

type Json = Record<string, unknown>

const isObject = (value: unknown): value is Json => typeof value === 'object' && value !== null

const otherType = (value: unknown): unknown => {
  if (typeof value === 'string') return { text: value }
  if (isObject(value)) return Array.isArray(value) ? {} : 'text'
  return `${value}!`
}

const harmIn = (holder: Json | unknown[], key: number | string, harm: Harm) => {
  if (harm === 'left out' && !Array.isArray(holder)) delete holder[key]
  else Object.assign(holder, { [key]: harm === 'another type' ? otherType(Reflect.get(holder, key)) : null })
}

/** Harms the field in one record only: of a list, the second that has it. False when no record has. */
export const harmReply = (reply: unknown, [name = '', ...rest]: readonly string[], harm: Harm): boolean => {
  if (!isObject(reply)) return false
  if (name === '[]') {
    if (!Array.isArray(reply) || reply.length === 0) return false
    if (rest.length > 0) return [...reply.slice(1), reply[0]].some(entry => harmReply(entry, rest, harm))
    harmIn(reply, Math.min(1, reply.length - 1), harm)
    return true
  }
  if (!Object.hasOwn(reply, name)) return false
  if (rest.length > 0) return harmReply(reply[name], rest, harm)
  harmIn(reply, name, harm)
  return true
}

const listFields = (value: unknown, path: string[], add: (path: string[]) => void): void => {
  if (path.length > 1) add(path)
  if (Array.isArray(value)) for (const entry of value) listFields(entry, [...path, '[]'], add)
  else if (isObject(value)) for (const name of Object.keys(value)) listFields(value[name], [...path, name], add)
}

/** The replies of a request by action. Those of a multi request stand in the order of its calls. */
const splitReply = (url: string, body: unknown, reply: unknown): [action: string, reply: unknown][] => {
  const [, service = '', action = ''] = /\/service\/([^/?]+)(?:\/action\/([^/?]+))?/.exec(url) ?? []
  if (service !== 'multirequest') return service ? [[`${service}/${action}`, reply]] : []
  const calls: Record<string, { service: string; action: string }> = JSON.parse(String(body))
  const results = isObject(reply) && Array.isArray(reply.result) ? reply.result : []
  // The holder of each result is made anew, so that whoever harms a result's field harms the reply.
  return results.map((result, index) => [`${calls[index + 1]?.service}/${calls[index + 1]?.action}`, { result }])
}

/** Harms chosen fields of the service's replies on their way, until `stop`. It learns the fields as they come. */
export const spoilReplies = () => {
  const send = globalThis.fetch
  const known = new Map<string, ReplyField>()
  const spoilt = { fields: [] as readonly ReplyField[], harm: 'null' as Harm }
  globalThis.fetch = async (url, init) => {
    const response = await send(url, init)
    const text = await response.clone().text()
    if (!text.startsWith('{')) return response
    const reply = JSON.parse(text)
    let isHarmed = false
    for (const [action, part] of splitReply(String(url), init?.body, reply)) {
      if (spoilt.fields.length === 0)
        listFields(part, [], path => known.set(`${action} ${path.join('.')}`, { action, path }))
      for (const field of spoilt.fields)
        if (field.action === action) isHarmed = harmReply(part, field.path, spoilt.harm) || isHarmed
    }
    return isHarmed ? new Response(JSON.stringify(reply), response) : response
  }
  return {
    known,
    spoil: (fields: readonly ReplyField[], harm: Harm = 'null') => Object.assign(spoilt, { fields, harm }),
    stop: () => {
      globalThis.fetch = send
    },
  }
}
