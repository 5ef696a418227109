const recorded = new Set<string>()

/** Figures under names, for the timeline of the debugger's performance panel. */
export const renderMetrics = {
  record(name: string, value: number): void {
    // The timeline keeps every mark: only the latest figure of a name is of interest.
    performance.clearMarks(name)
    performance.mark(name, { detail: value })
    recorded.add(name)
  },

  /** Others leave marks on the same timeline. */
  clear(): void {
    for (const name of recorded) performance.clearMarks(name)
    recorded.clear()
  },
}
