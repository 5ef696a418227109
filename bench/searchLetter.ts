import { startMeter } from './support/keyMeter'
import { press } from './support/keyMoves'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'
import { median } from './support/timing'

/** How soon a letter appears in the search, while the results for the text before it are loaded and drawn. */
const LETTERS = 40
const LIMIT_MS = 50
/** The search starts this long after a key. Each letter comes a little later after that, to meet every phase. */
const SEARCH_DELAY_MS = 500
const STEP_MS = 7

/** The browser reports no event that is painted sooner. */
const SHORTEST_REPORT_MS = 16

interface Letter {
  pressedAt: number
  releasedAt: number
  /** The release has changed the text, so the frame that follows it shows the letter. */
  isWritten: boolean
  paintedAt?: number
}

declare global {
  var letters: Letter[]
}

/** Takes the paint's time from the browser. A timer after the frame would also wait for the results' next tasks. */
const LETTER_TIMER = `globalThis.letters = []
  const read = () => document.querySelector('[data-testid=searchText]').textContent
  addEventListener('keydown', ({ key, timeStamp: pressedAt }) => {
    if (key !== 'Enter') return
    const before = read()
    const note = ({ timeStamp }) => letters.push({ pressedAt, releasedAt: timeStamp, isWritten: read() !== before })
    addEventListener('keyup', note, { once: true })
  }, true)
  new PerformanceObserver(list => {
    for (const { name, startTime, duration } of list.getEntries()) {
      const letter = letters.find(({ releasedAt }) => Math.abs(releasedAt - startTime) < 1)
      if (name === 'keyup' && letter) letter.paintedAt = startTime + duration
    }
  }).observe({ type: 'event', durationThreshold: ${SHORTEST_REPORT_MS} })`

/** Milliseconds from the press of OK to the paint of its letter. */
const getTime = ({ pressedAt, releasedAt, isWritten, paintedAt = releasedAt + SHORTEST_REPORT_MS }: Letter) =>
  isWritten ? paintedAt - pressedAt : Number.POSITIVE_INFINITY

const box = await startSlowBox()
try {
  const page = await box.openHome(await box.newDevice())
  await page.evaluate(() => lumo.navigationServices.navigate('SearchScreen'))
  await page.getByText('Often searched').waitFor()
  // Types "the", and leaves the focus on the "e".
  await press(page, ['ArrowDown', 'ArrowDown', 'ArrowRight', 'Enter', 'ArrowUp', 'ArrowUp', 'Enter', 'ArrowUp'])
  await press(page, ['ArrowRight', 'ArrowRight', 'ArrowRight', 'Enter'])
  await page.getByTestId('searchText').getByText('the', { exact: true }).waitFor()
  await page.evaluate(LETTER_TIMER)
  await startMeter(page)
  for (let letter = 0; letter < LETTERS; letter += 1) {
    await press(page, ['Enter'], SEARCH_DELAY_MS + 100)
    await press(page, ['Backspace'], SEARCH_DELAY_MS + STEP_MS * letter)
  }
  const times = (await page.evaluate(() => letters)).map(getTime)
  console.log(`From OK to the letter: median ${median(times).toFixed(0)} ms, at most ${Math.max(...times).toFixed(0)}`)
  const value = (100 * times.filter(time => time <= LIMIT_MS).length) / LETTERS
  report({ name: `Search: letters painted within ${LIMIT_MS} ms`, value, unit: '%', atLeast: 95 })
} finally {
  await box.close()
}
