/** Parses a JSON object; undefined for invalid JSON or any other value. */
export const readJsonObject = (text: string): Record<string, unknown> | undefined => {
  try {
    const value = JSON.parse(text)
    if (typeof value === 'object' && value !== null && !Array.isArray(value)) return value
  } catch {
    return
  }
}

/** Decodes a path segment. One with invalid encoding is returned unchanged. */
export const decodePart = (part: string) => {
  try {
    return decodeURIComponent(part)
  } catch {
    return part
  }
}

/** Splits a comma-separated list such as "12, 13" and trims its items. */
export const splitList = (text: unknown) =>
  text === undefined || text === null
    ? []
    : String(text)
        .split(',')
        .map(item => item.trim())
        .filter(Boolean)

export const idList = (text: unknown) => splitList(text).map(Number)
