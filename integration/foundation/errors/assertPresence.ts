/** The value; fails when there is none. 0 and the empty text are values. */
export const assertPresence = <T>(value: T | null | undefined, message = 'resource is undefined'): T => {
  if (value === null || value === undefined) throw new Error(message)
  return value
}
