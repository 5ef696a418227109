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

declare global {
  /** Milliseconds from the press of OK to the paint of its letter. */
  var letterTimes: number[]
}

const LETTER_TIMER = `globalThis.letterTimes = []
  addEventListener('keydown', ({ key, timeStamp }) => {
    if (key !== 'Enter') return
    const read = () => document.querySelector('[data-testid=searchText]').textContent
    const before = read()
    const note = () => letterTimes.push(performance.now() - timeStamp)
    const check = () => (read() === before ? requestAnimationFrame(check) : setTimeout(note))
    requestAnimationFrame(check)
  }, true)`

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
  const times = await page.evaluate(() => letterTimes)
  console.log(`From OK to the letter: median ${median(times).toFixed(0)} ms, at most ${Math.max(...times).toFixed(0)}`)
  const value = (100 * times.filter(time => time <= LIMIT_MS).length) / LETTERS
  report({ name: `Search: letters painted within ${LIMIT_MS} ms`, value, unit: '%', atLeast: 95 })
} finally {
  await box.close()
}
