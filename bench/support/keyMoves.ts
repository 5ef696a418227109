import type { Page } from 'playwright-core'

const MOVES = 40
export const REST_MS = 600
/** The interval of a held key. */
export const PACE_MS = 125

export const backAndForth = (forth: string, back: string, span: number, count = MOVES) =>
  // Whole rounds, so that the focus ends where it started.
  Array.from({ length: Math.ceil(count / (2 * span)) * 2 * span }, (_, move) =>
    move % (2 * span) < span ? forth : back,
  )

export const press = async (page: Page, keys: string[], paceMs = PACE_MS) => {
  for (const key of keys) await Promise.all([page.keyboard.press(key), page.waitForTimeout(paceMs)])
}
