/** The service counts whole seconds since the epoch. */
export const toServerDate = (date?: Date | null) => (date ? Math.round(date.getTime() / 1000) : null)

export const fromServerDate = (seconds?: number | null) => (seconds ? new Date(seconds * 1000) : null)
