/** Reads a loosely typed flag: "0", "false" in any case and what is empty are false, any other text is true. */
export const toBoolean = (value: unknown): boolean => {
  if (Array.isArray(value)) return toBoolean(value.join(','))
  if (typeof value === 'string') return value !== '0' && value !== '' && value.toLowerCase() !== 'false'
  return Boolean(value)
}
