import { chromium } from 'playwright-core'
import { requireChromium } from '../scripts/chromium'
import { buildPage } from './support/build'
import { backAndForth, press } from './support/keyMoves'
import { MoveMeter, Moves } from './support/MoveMeter'
import { report } from './support/report'
import { SLOWDOWN } from './support/slowBox'

/**
 * What a move of the focus costs on a page of 10 rows with 20 cards each, in a browser that is slowed down to the
 * speed of a set-top box. The bare pages do the least that shows the same: they toggle a class, and slide a row.
 */
const ROUNDS = 5
const KEYS = backAndForth('ArrowRight', 'ArrowLeft', 5, 20)
const PAINT_LIMIT_MS = 33

const PAGES = [
  { name: 'Focusable cards', hash: '', firstCard: '0-0', slides: false },
  { name: 'Focusable lists', hash: '#lists', firstCard: '0', slides: true },
]

const browser = await chromium.launch({ executablePath: await requireChromium() })
try {
  const html = await buildPage('focusMove.tsx')
  console.log(`${ROUNDS * KEYS.length} moves each, processor slowed ${SLOWDOWN} times`)
  for (const { name, hash, firstCard, slides } of PAGES) {
    const device = await browser.newContext({ viewport: { width: 1280, height: 720 } })
    await device.route('**/*', route => route.fulfill({ contentType: 'text/html', body: html }))
    const bare = await MoveMeter.startBare(device, { slides })
    const page = await device.newPage()
    await page.goto(`http://bench.invalid/${hash}`)
    await page.getByText(firstCard, { exact: true }).first().waitFor()
    const own = await MoveMeter.start(page)
    await Promise.all([press(bare.page, KEYS), press(page, KEYS)])

    const [floor, moves] = [new Moves(), new Moves()]
    for (let round = 0; round < ROUNDS; round += 1) {
      await bare.measure(floor, KEYS)
      await own.measure(moves, KEYS)
    }
    const figure = { floor: floor.busyMs, unit: 'ms', hasAim: false } as const
    report({ name: `${name}: script of a move`, value: moves.scriptMs, unit: 'ms', atMost: 1.5 })
    report({ name: `${name}: a whole move, slowed`, value: moves.busyMs, ...figure })
    const painted = { value: moves.getPaintedWithin(PAINT_LIMIT_MS), floor: floor.getPaintedWithin(PAINT_LIMIT_MS) }
    report({ name: `${name}: painted within ${PAINT_LIMIT_MS} ms`, ...painted, unit: '%', atLeast: 95 })
    await page.evaluate('drawnCards = 0')
    await press(page, KEYS)
    const value = (await page.evaluate(() => globalThis.drawnCards)) / KEYS.length
    report({ name: `${name}: rendered per move`, value, unit: 'cards', atMost: 2 })
    await device.close()
  }
} finally {
  await browser.close()
}
