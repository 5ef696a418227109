import type { CDPSession, Page } from 'playwright-core'
import { readBusyMs } from './keyMeter'

export const MOVES = 100
export const REST_MS = 1000
/** The interval of a held key. */
const PACE_MS = 125

export const backAndForth = (forth: string, back: string, span: number, count = MOVES) =>
  Array.from({ length: count }, (_, move) => (move % (2 * span) < span ? forth : back))

export const press = async (page: Page, keys: string[], paceMs = PACE_MS) => {
  for (const key of keys) await Promise.all([page.keyboard.press(key), page.waitForTimeout(paceMs)])
}

export const measure = async (page: Page, session: CDPSession, keys: string[], paceMs = PACE_MS) => {
  await page.bringToFront()
  await press(page, keys.slice(0, 20), paceMs)
  await page.waitForTimeout(REST_MS)
  await page.evaluate('slowMoves = []')
  const before = await readBusyMs(session)
  await press(page, keys, paceMs)
  const busyMs = ((await readBusyMs(session)) - before) / keys.length
  await page.waitForTimeout(REST_MS)
  return { busyMs, slowMoves: await page.evaluate(() => globalThis.slowMoves) }
}
