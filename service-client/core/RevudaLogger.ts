/** Where the client's own warnings go. */
export class RevudaLogger {
  constructor(private readonly name: string) {}

  warn(text: string) {
    try {
      console.warn(`[${this.name}] ${text}`)
    } catch {
      // A console that fails must not fail the call that wanted to warn.
    }
  }
}
