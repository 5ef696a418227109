/** The query of the address that the application was opened at. Only a browser has one. */
export const addressChoices: Record<string, string> = {}
