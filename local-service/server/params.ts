/** The fields of a JSON object, whatever else somebody may have sent. */
export const readJsonObject = (text: string): Record<string, unknown> | undefined => {
  try {
    const value = JSON.parse(text)
    if (typeof value === 'object' && value !== null && !Array.isArray(value)) return value
  } catch {
    return
  }
}

/** A part of an address. What isn't properly encoded stands as it is. */
export const decodePart = (part: string) => {
  try {
    return decodeURIComponent(part)
  } catch {
    return part
  }
}

/** The items of a text such as "12, 13": callers separate them with or without blanks. */
export const splitList = (text: unknown) =>
  text === undefined || text === null
    ? []
    : String(text)
        .split(',')
        .map(item => item.trim())
        .filter(Boolean)

export const idList = (text: unknown) => splitList(text).map(Number)
