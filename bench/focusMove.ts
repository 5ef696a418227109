import { type CDPSession, chromium, type Page } from 'playwright-core'
import { requireChromium } from '../scripts/chromium'
import { getBarePage } from './support/barePage'
import { buildPage } from './support/build'
import { getPaintedInTime, readBusyMs, startMeter } from './support/keyMeter'
import { report } from './support/report'
import { SLOWDOWN } from './support/slowBox'

/**
 * What a move of the focus costs on a page of 10 rows with 20 cards each, in a browser that is slowed down to the
 * speed of a set-top box. The bare pages do the least that shows the same: they toggle a class, and slide a row.
 */
const ROUNDS = 3
const MOVES_PER_ROUND = 20
/** The interval between moves, as with a held key. */
const PACE_MS = 125
/** The wait after a round's last move: deferred work is measured separately. */
const REST_MS = 500
const PAINT_LIMIT_MS = 33

interface Measured {
  name: string
  page: Page
  session: CDPSession
  busyMs: number
  restMs: number
  drawnCards: number
}

const browser = await chromium.launch({ executablePath: await requireChromium() })

const open = async (name: string, html: string, hash = ''): Promise<Measured> => {
  const context = await browser.newContext({ viewport: { width: 1280, height: 720 } })
  await context.route('**/*', route => route.fulfill({ contentType: 'text/html', body: html }))
  const page = await context.newPage()
  await page.goto(`http://bench.invalid/${hash}`)
  await page
    .getByText('0-0', { exact: true })
    .or(page.getByText('0', { exact: true }))
    .first()
    .waitFor()

  const session = await startMeter(page)
  return { name, page, session, busyMs: 0, restMs: 0, drawnCards: 0 }
}

const readDrawnCards = (page: Page): Promise<number> => page.evaluate(() => globalThis.drawnCards ?? 0)

const move = async ({ page }: Measured, key: string): Promise<void> => {
  for (let moves = 0; moves < MOVES_PER_ROUND; moves += 1) {
    // Back and forth between the first cards, so that every move finds a card.
    await page.keyboard.press(moves % 10 < 5 === (key === 'ArrowRight') ? 'ArrowRight' : 'ArrowLeft')
    await page.waitForTimeout(PACE_MS)
  }
}

const measure = async (measured: Measured): Promise<void> => {
  await measured.page.bringToFront()
  const [busyBefore, drawnBefore] = [await readBusyMs(measured.session), await readDrawnCards(measured.page)]
  await move(measured, 'ArrowRight')
  const busyAfter = await readBusyMs(measured.session)
  measured.busyMs += busyAfter - busyBefore
  await measured.page.waitForTimeout(REST_MS)
  measured.restMs += (await readBusyMs(measured.session)) - busyAfter
  measured.drawnCards += (await readDrawnCards(measured.page)) - drawnBefore
}

try {
  const html = await buildPage('focusMove.tsx')
  const pairs = [
    { bare: await open('bare page', getBarePage(false)), own: await open('Focusable cards', html) },
    { bare: await open('bare page, sliding', getBarePage(true)), own: await open('Focusable lists', html, '#lists') },
  ]
  const pages = pairs.flatMap(({ bare, own }) => [bare, own])
  for (const page of pages) await move(page, 'ArrowRight')
  for (const { page } of pages) await page.evaluate(() => (globalThis.slowMoves = []))
  for (let round = 0; round < ROUNDS; round += 1) for (const page of pages) await measure(page)

  const moves = ROUNDS * MOVES_PER_ROUND
  console.log(`${moves} moves each, processor slowed ${SLOWDOWN} times`)
  const readPainted = async ({ page }: Measured) =>
    getPaintedInTime(await page.evaluate(() => globalThis.slowMoves), moves, PAINT_LIMIT_MS)
  for (const { bare, own } of pairs) {
    const { name, busyMs, restMs, drawnCards } = own
    console.log(`${name}: ${(restMs / ROUNDS).toFixed(1)} ms once after the last move`)
    report({ name: `${name}: a move`, value: busyMs / moves, unit: 'ms', floor: bare.busyMs / moves, timesFloor: 1.5 })
    const [value, floor] = [await readPainted(own), await readPainted(bare)]
    report({ name: `${name}: painted within ${PAINT_LIMIT_MS} ms`, value, unit: '%', floor, atLeast: 95 })
    report({ name: `${name}: rendered per move`, value: drawnCards / moves, unit: 'cards', atMost: 2 })
  }
} finally {
  await browser.close()
}
