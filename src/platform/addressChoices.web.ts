// Tests load this file where there is no window.
export const addressChoices: Record<string, string> = Object.fromEntries(
  new URLSearchParams(globalThis.location?.search ?? ''),
)
