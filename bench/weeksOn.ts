import { parseArgs } from 'node:util'
import type { CDPSession } from 'playwright-core'
import { openDetails } from '../browser-tests/details/openDetails'
import { startApplication, type Viewer } from '../browser-tests/harness'
import { expectPresent, passDays, switchOn, waitForPicture } from '../browser-tests/longUse/leftOn'
import { film } from '../integration/testing/demoTitles'
import { report } from './support/report'

/** What a box collects that is never switched off: `npm run bench -- weeksOn --rounds=20`. */
const { values } = parseArgs({ options: { rounds: { type: 'string', default: '50' } } })
const ROUNDS = Number(values.rounds)
const WARM_UP_ROUNDS = 10
const ZAPS_PER_ROUND = ['PageUp', 'PageUp', 'PageDown', 'PageDown']
/** The timer that preloads the guide runs out at a random moment, so it may be there or not. A leak adds one per round. */
const LIMITS = { heapMB: 5, listeners: 0, timers: 1, elements: 0 }
const SAMPLES = 8

type Usage = typeof LIMITS

const goHome = async (viewer: Viewer) => {
  // Not by its key, which types on the search screen.
  await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('BaseScreen', { link: lumo.store.homePageLink }))
  await viewer.expectScreen('BaseScreen')
  await waitForPicture(viewer.page)
}

const goRound = async (viewer: Viewer) => {
  const { page } = viewer
  await openDetails(viewer, film('Harbour Lights'))
  await page.getByTestId('detailsButtons').waitFor()
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')

  await viewer.press('g')
  await page.getByTestId('epgProgram').first().waitFor()
  await viewer.press('down', 'right')
  await goHome(viewer)

  await viewer.press('t')
  await viewer.expectScreen('PlayerScreen')
  await waitForPicture(page)
  for (const key of ZAPS_PER_ROUND) {
    const before = await page.evaluate(() => lumo.store.player.metas.channelNumber)
    await viewer.press(key)
    await page.waitForFunction(before => (lumo.store.player.metas.channelNumber ?? before) !== before, before)
    await waitForPicture(page)
  }
  await goHome(viewer)
}

/**
 * Measures with only the empty search screen open, because the home page's cards change with what is on the air.
 * Takes the least of several samples: requests and animations under way hold some of everything for a moment.
 */
const measure = async (viewer: Viewer, session: CDPSession): Promise<Usage> => {
  const { page } = viewer
  await page.evaluate(() => lumo.navigationServices.replaceRoot('SearchScreen'))
  await viewer.expectScreen('SearchScreen')
  const samples: Usage[] = []
  while (samples.length < SAMPLES) {
    await page.waitForTimeout(1000)
    await session.send('HeapProfiler.collectGarbage')
    const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters')
    const { usedSize } = await session.send('Runtime.getHeapUsage')
    const timerCount = await page.evaluate(() => timers.size)
    samples.push({ heapMB: usedSize / 2 ** 20, listeners: jsEventListeners, timers: timerCount, elements: nodes })
  }
  await goHome(viewer)
  const least = (name: keyof Usage) => Math.min(...samples.map(sample => sample[name]))
  return {
    heapMB: least('heapMB'),
    listeners: least('listeners'),
    timers: least('timers'),
    elements: least('elements'),
  }
}

const application = await startApplication()
try {
  const viewer = await switchOn(application)
  const session = await viewer.page.context().newCDPSession(viewer.page)
  for (let round = 0; round < WARM_UP_ROUNDS; round++) await goRound(viewer)
  const before = await measure(viewer, session)
  for (let round = WARM_UP_ROUNDS; round < ROUNDS; round++) await goRound(viewer)
  const after = await measure(viewer, session)

  console.log(`${ROUNDS} rounds with ${ROUNDS * ZAPS_PER_ROUND.length} zaps; growth after the first ${WARM_UP_ROUNDS}:`)
  for (const [name, limit] of Object.entries(LIMITS) as [keyof Usage, number][]) {
    const growth = after[name] - before[name]
    report({ name: `long use, ${name}`, value: growth, unit: `more than ${Math.round(before[name])}`, atMost: limit })
    if (growth > limit) process.exitCode = 1
  }

  await passDays(application, viewer, 8)
  await expectPresent(viewer)
  console.log('Eight days later the channel, the rails and the guide show what is on the air.')
} finally {
  await application.close()
}
