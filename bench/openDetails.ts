import { goDownToRail } from '../browser-tests/rails/railsPage'
import { startMeter, timeKey } from './support/keyMeter'
import { SLOWDOWN, startSlowBox } from './support/slowBox'
import { median } from './support/timing'

/** From OK on a card to the title and the poster's frame, while the service is silent; and Back to the page. */
const ROUNDS = 7
const SILENCE_MS = 3000
const REST_MS = 1500

const has = (testId: string) => `document.querySelector('[data-testid=${testId}]')`
const DETAILS_SHOWN = `${has('detailsScreenTitle')} && ${has('detailsPoster')}`
const PAGE_SHOWN = `!${has('detailsScreenContainer')}`

const box = await startSlowBox()
const opening: number[] = []
const leaving: number[] = []
try {
  const page = await box.openHome(await box.newDevice())
  await goDownToRail(page, 'Fresh this week')
  await startMeter(page)
  for (let round = 0; round < ROUNDS; round += 1) {
    await page.waitForTimeout(REST_MS)
    const endSilence = box.service.addFault({ action: 'asset/*', delayMs: SILENCE_MS })
    opening.push(await timeKey(page, 'Enter', DETAILS_SHOWN))
    endSilence()
    await page.getByTestId('detailsButtons').waitFor()
    await page.waitForTimeout(REST_MS)
    leaving.push(await timeKey(page, 'Escape', PAGE_SHOWN))
  }
} finally {
  await box.close()
}

const report = (name: string, times: number[], aimMs: number) =>
  console.log(
    `${name.padEnd(24)}first ${times[0]?.toFixed(0)} ms, median ${median(times).toFixed(0)} ms (aim: at most ${aimMs})`,
  )

console.log(`${ROUNDS} rounds, processor slowed ${SLOWDOWN} times`)
report('OK to title and frame', opening, 400)
report('Back to the page', leaving, 200)
