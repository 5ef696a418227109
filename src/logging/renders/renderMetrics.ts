const recorded = new Set<string>()

/** Named values for the timeline of the debugger's performance panel. */
export const renderMetrics = {
  record(name: string, value: number): void {
    // Only the latest value is of interest, and the timeline would keep them all.
    performance.clearMarks(name)
    performance.mark(name, { detail: value })
    recorded.add(name)
  },

  /** Removes only the marks recorded here. */
  clear(): void {
    for (const name of recorded) performance.clearMarks(name)
    recorded.clear()
  },
}
