/** In the order in which the console colours are dealt out. */
export const logCategories = {
  AGE_RESTRICTION: 'AGE_RESTRICTION',
  ANALYTICS: 'ANALYTICS',
  APP_INITIALISATION: 'APP_INITIALISATION',
  APP_STATE: 'APP_STATE',
  CONNECTIVITY: 'CONNECTIVITY',
  DETAILS_SCREEN: 'DETAILS_SCREEN',
  FOCUS: 'FOCUS',
  DEV: 'DEV',
  KEYBOARD: 'KEYBOARD',
  LINKS: 'LINKS',
  LOGIN: 'LOGIN',
  PARENTAL_CHECK: 'PARENTAL_CHECK',
  PERFORMANCE_MEASUREMENT: 'PERFORMANCE_MEASUREMENT',
  PLAYER: 'PLAYER',
  PLAYER_EVENT: 'PLAYER_EVENT',
  VORDAL_API_ERROR: 'VORDAL_API_ERROR',
} as const

/**
 * Derived from the object's keys, so a category added there is at once part of this type and
 * accepted by the check below.
 */
export type LogCategory = keyof typeof logCategories

/**
 * Looks at own keys only: "toString", which `in` would find on the prototype, is refused.
 */
export const isLogCategory = (name: string): name is LogCategory => Object.hasOwn(logCategories, name)
