const CYRILLIC = 'А-я'
const ATOM = `[^<>()[\\]\\\\.,;:@"\\s]+`
const FIRST_ATOM = `[^<>()[\\]\\\\.,;:@"\\s${CYRILLIC}]+`
const LOCAL_PART = `(?:${FIRST_ATOM}(?:\\.${ATOM})*|".+")`
const ADDRESS_LITERAL = `\\[\\d{1,3}\\.\\d{1,3}\\.\\d{1,3}\\.\\d{1,3}\\]`
const DOMAIN = `(?:${ADDRESS_LITERAL}|(?:[A-Za-z${CYRILLIC}\\d_-]+\\.)+[A-Za-z${CYRILLIC}]{2,})`
const ADDRESS = new RegExp(`^${LOCAL_PART}@${DOMAIN}$`)

export const validateEmail = (email: string): boolean => {
  if (email.length > 320 || email.length < 7) return false
  const [local = '', domain] = email.split('@')
  if (domain === undefined || local.length > 63 || domain.length > 255) return false
  return ADDRESS.test(email)
}
