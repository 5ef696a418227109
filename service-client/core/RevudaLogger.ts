/** Logs the client's own warnings. */
export class RevudaLogger {
  constructor(private readonly name: string) {}

  warn(text: string) {
    try {
      console.warn(`[${this.name}] ${text}`)
    } catch {
      // A failing console must not fail the request.
    }
  }
}
