/** JSON.stringify that never throws: a circular value gives an empty string, or an error text with `withError`. */
export const safeStringify = (value: unknown, isPretty = false, withError = false): string => {
  try {
    return JSON.stringify(value, null, isPretty ? 2 : 0) ?? ''
  } catch {
    return withError ? 'ERR: object cannot be stringified' : ''
  }
}

export const prettify = (value: unknown): string => safeStringify(value, true, true)
