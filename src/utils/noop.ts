/** The callback of those who have none. */
export const noop = (): void => {}
