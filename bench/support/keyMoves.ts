import type { CDPSession, Page } from 'playwright-core'
import { readBusyMs } from './keyMeter'

const MOVES = 40
const WARM_UP_MOVES = 12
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

/** Presses the keys of `backAndForth` after a warm-up. */
export const measure = async (page: Page, session: CDPSession, keys: string[], paceMs = PACE_MS) => {
  await page.bringToFront()
  const span = keys.findIndex(key => key !== keys[0])
  await press(page, keys.slice(0, Math.round(WARM_UP_MOVES / (2 * span)) * 2 * span), paceMs)
  await page.waitForTimeout(REST_MS)
  await page.evaluate('slowMoves = []')
  const before = await readBusyMs(session)
  await press(page, keys, paceMs)
  const busyMs = ((await readBusyMs(session)) - before) / keys.length
  await page.waitForTimeout(REST_MS)
  return { busyMs, slowMoves: await page.evaluate(() => globalThis.slowMoves) }
}
