/** The ids of a text such as "3,5". Empty entries are dropped. */
export const splitIds = (ids?: string | null) => (ids ?? '').split(',').filter(Boolean)
