/** JSON of anything. What can't be written, such as a circle of references, gives an empty text or says so. */
export const safeStringify = (value: unknown, isPretty = false, withError = false): string => {
  try {
    return JSON.stringify(value, null, isPretty ? 2 : 0) ?? ''
  } catch {
    return withError ? 'ERR: object cannot be stringified' : ''
  }
}

export const prettify = (value: unknown): string => safeStringify(value, true, true)
