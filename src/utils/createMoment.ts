/** Remembers for a moment what has just happened to something. */
export const createMoment = (durationMs: number) => {
  const begunAt = new Map<number, number>()
  return {
    begin: (id: number): void => void begunAt.set(id, Date.now()),
    isOn(id: number): boolean {
      const elapsed = Date.now() - (begunAt.get(id) ?? Number.NEGATIVE_INFINITY)
      // A clock that has been set back must not make it last.
      return elapsed >= 0 && elapsed < durationMs
    },
  }
}
