/** An error that the user can fix: printed as its message only, without a stack trace. */
export class Problem extends Error {
  override name = 'Problem'
}
