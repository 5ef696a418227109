import { openGrid, readPlace } from '../browser-tests/grids/gridPage'
import { COLLECTIONS } from '../local-service/catalogue/collections'
import { getBarePage } from './support/barePage'
import { startMeter } from './support/keyMeter'
import { backAndForth, measure, press } from './support/keyMoves'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'

/** What a move in a full-page grid costs, and how soon a letter appears in the search. */
const ALONG = backAndForth('ArrowRight', 'ArrowLeft', 3)
const BETWEEN_ROWS = backAndForth('ArrowDown', 'ArrowUp', 3)
const COLUMNS = 6
const LETTER_LIMIT_MS = 50
/** Longer than the search's delay, so that letters meet results that are loading. */
const LETTER_PACE_MS = 600

const box = await startSlowBox()
try {
  const device = await box.newDevice()
  const bare = await device.newPage()
  await bare.setContent(getBarePage(true))
  const floor = await measure(bare, await startMeter(bare), ALONG)
  await bare.close()

  const reportMove = (name: string, { busyMs }: typeof floor) =>
    report({ name: `Grid: a move ${name}`, value: busyMs, unit: 'ms', floor: floor.busyMs, timesFloor: 1.5 })

  const page = await box.openHome(device)
  await openGrid(page, 'poster_grid', COLLECTIONS.everything)
  await page.getByTestId('focusedGridCard').waitFor()
  const session = await startMeter(page)
  for (const card of [3, 300]) {
    while ((await readPlace(page)).row < Math.floor(card / COLUMNS)) await press(page, ['ArrowDown'])
    reportMove(`along a row at card ${card}`, await measure(page, session, ALONG))
    reportMove(`between rows at card ${card}`, await measure(page, session, BETWEEN_ROWS))
  }

  await page.evaluate(() => lumo.navigationServices.navigate('SearchScreen'))
  await page.getByText('Often searched').waitFor()
  // Types "the", and leaves the focus on the "e".
  await press(page, ['ArrowDown', 'ArrowDown', 'ArrowRight', 'Enter', 'ArrowUp', 'ArrowUp', 'Enter', 'ArrowUp'])
  await press(page, ['ArrowRight', 'ArrowRight', 'ArrowRight', 'Enter'])
  // The search for "the" starts just before each further letter.
  await page.evaluate(() => {
    globalThis.letterTimes = []
    addEventListener('keyup', ({ key, timeStamp }) => {
      if (key === 'Enter')
        requestAnimationFrame(() => setTimeout(() => letterTimes.push(performance.now() - timeStamp)))
    })
  })
  for (let letter = 0; letter < 20; letter++) {
    await press(page, ['Enter'], LETTER_PACE_MS)
    await press(page, ['Backspace'], LETTER_PACE_MS + 10 * letter)
  }
  const times = (await page.evaluate(() => letterTimes)).sort((a, b) => a - b)
  const value = times[Math.floor(times.length * 0.9)] ?? Number.NaN
  report({ name: 'Search: from OK to the letter, 90th percentile', value, unit: 'ms', atMost: LETTER_LIMIT_MS })
} finally {
  await box.close()
}

declare global {
  /** Milliseconds from the release of OK to the next paint. */
  var letterTimes: number[]
}
