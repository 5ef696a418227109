import { isRecord } from './wireRecord'

const unread = new WeakSet<object>()

/** Parses the text of a reply. Its first reader may turn the records into the objects that they describe. */
export const parseReply = (text: string): unknown => {
  const reply: unknown = JSON.parse(text)
  if (isRecord(reply)) unread.add(reply)
  return reply
}

/** True only once, and only for what `parseReply` has made: nobody else holds its records. */
export const takeReply = (reply: unknown) => isRecord(reply) && unread.delete(reply)
