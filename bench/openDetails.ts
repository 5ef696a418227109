import { goDownToRail } from '../browser-tests/rails/railsPage'
import { startMeter, timeKey } from './support/keyMeter'
import { report } from './support/report'
import { SLOWDOWN, startSlowBox } from './support/slowBox'
import { timeSeries } from './support/timeSeries'
import { median } from './support/timing'

/** From OK on a card to the title and the poster's frame, while the service is silent; and Back to the page. */
const ROUNDS = 7
const SILENCE_MS = 2000
const REST_MS = 1200

const has = (testId: string) => `document.querySelector('[data-testid=${testId}]')`
const DETAILS_SHOWN = `${has('detailsScreenTitle')} && ${has('detailsPoster')}`
const PAGE_SHOWN = `!${has('detailsScreenContainer')} && ${has('focusedCard')}?.checkVisibility()`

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

console.log(`Medians of ${ROUNDS} rounds, processor slowed ${SLOWDOWN} times`)
// The first opening also evaluates the screen's code.
report({ name: 'Details: first OK to title and frame', value: opening[0] ?? Number.NaN, unit: 'ms', atMost: 400 })
report({ name: 'Details: OK to title and frame', value: median(opening), unit: 'ms', atMost: 400 })
report({ name: 'Details: Back to the page', value: median(leaving), unit: 'ms', atMost: 200 })

const { episodes, buttons } = await timeSeries()
report({ name: 'Begun series: to its episodes', value: episodes, unit: 'round trips', atMost: 3.5 })
report({ name: 'Begun series: to its buttons', value: buttons, unit: 'round trips', atMost: 5 })
// The application's timers go on.
process.exit()
