export const sentry = {
  init(_environment: string): void {},
  captureException(_error: unknown): void {},
}
