const IGNORED_PREFIXES = {
  warn: ['Setting a timer for a long period of time'],
  error: ['VirtualizedLists should never be nested'],
}

// An object without a prototype has no text.
const toText = (value: unknown) => (typeof value === 'object' && value && !('toString' in value) ? '' : String(value))

/** Drops the platform's messages about things that the application does on purpose. */
export const installConsoleFilters = (): void => {
  for (const level of ['warn', 'error'] as const) {
    const print = console[level]
    console[level] = (...args: unknown[]) => {
      const text = toText(args[0])
      if (!IGNORED_PREFIXES[level].some(prefix => text.startsWith(prefix))) print(...args)
    }
  }
}
