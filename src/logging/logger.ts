/*
 * Passes each message through the category filter, masks its secrets, and then both stores it in a
 * bounded buffer and prints it. Filter and buffer are module state, shared by all importers.
 * Errors take another path: they skip filter, buffer and console and go straight to `sentry`.
 */
import { maskSecrets, twoDigits } from '@integration'
import { type LogCategory, logCategories } from './categories'
import { sentry } from './sentry'

export interface LogEntry {
  /** Milliseconds since the epoch. */
  date: number
  message: unknown
  category: LogCategory
}

export type CategoriesFilter = { mode: 'none' } | { mode: 'all' } | { mode: 'categories'; include: LogCategory[] }

/**
 * The filter as kept here: a set makes the lookup for each message cheap, and later changes to the
 * caller's array have no effect.
 */
type ActiveFilter = { mode: 'none' } | { mode: 'all' } | { mode: 'categories'; include: Set<LogCategory> }

const MAX_ENTRIES = 100
const CONSOLE_COLOURS = [42, 44, 45, 46]

const names = Object.keys(logCategories)
const entries: LogEntry[] = []
let filter: ActiveFilter = { mode: 'none' }

const clockTime = (date: Date): string => {
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')
  // Padded to three digits: 42 milliseconds read "042", not "42".
  return `${time}.${String(date.getMilliseconds()).padStart(3, '0')}`
}

const label = (category: LogCategory): string => {
  const colour = CONSOLE_COLOURS[names.indexOf(category) % CONSOLE_COLOURS.length]
  return `\u001b[${colour}m\u001b[30m ${category} \u001b[0m`
}

export const logger = {
  log(message: unknown, { category = 'DEV' }: { category?: LogCategory } = {}): void {
    if (filter.mode === 'none') return
    if (filter.mode === 'categories' && !filter.include.has(category)) return
    const now = new Date()
    // Masked once, before both outputs, so neither the buffer nor the console gets the raw
    // message.
    const readable = maskSecrets(message)
    entries.push({ date: now.getTime(), message: readable, category })
    if (entries.length > MAX_ENTRIES) entries.shift()
    console.log(`🕙 ${clockTime(now)} ${label(category)} ${readable}`)
  },

  /** Errors go to error reporting only. */
  error(error: unknown): void {
    sentry.captureException(error)
  },

  /** The live buffer, oldest first: copy it before changing it. */
  getLogs: (): LogEntry[] => entries,

  setCategoriesFilter(next: CategoriesFilter): void {
    filter = next.mode === 'categories' ? { mode: 'categories', include: new Set(next.include) } : next
  },
}
