/** A missing translation counts as empty. */
export const withColon = (text = ''): string => `${text}:`
