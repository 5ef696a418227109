/*
 * Presses arrow keys in the zapper at the pace of a held key, through channels and then
 * programmes, and reports how many steps were painted in time. The page gathers durations in the
 * global `slowMoves`; the script empties it after each of the two rounds and reads what is left at
 * the end.
 */
import { waitFor } from '../browser-tests/harness'
import { readWork, startMeter } from './support/keyMeter'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'
import { median } from './support/timing'

/** From an arrow key to the paint, in the zapper over a running channel, with the long line-up. */
const STEPS = 100
const LIMIT_MS = 50
/** The interval of a held key. */
const PACE_MS = 300
const REST_MS = 1500

const repeat = (key: string, count: number): string[] => Array(count).fill(key)
/**
 * Goes out and comes back by the same number of steps. 60 keys here and 40 below make the 100 of
 * STEPS, from which the late ones are subtracted.
 */
const CHANNEL_STEPS = [...repeat('ArrowDown', 30), ...repeat('ArrowUp', 30)]
const PROGRAM_STEPS = [...repeat('ArrowRight', 20), ...repeat('ArrowLeft', 20)]

const box = await startSlowBox({ channelCount: 200 })
try {
  const page = await box.openHome(await box.newDevice())
  await page.evaluate(() => lumo.navigationServices.navigate('PlayerScreen'))
  // Until the channel has loaded, the key only shows the controls.
  await waitFor(async () => {
    await page.keyboard.press('ArrowUp')
    await page.getByTestId('zapper').waitFor({ timeout: REST_MS })
  })
  await page.getByTestId('zapperTitle').waitFor()
  await page.waitForTimeout(REST_MS)

  const session = await startMeter(page)
  const durations: number[] = []
  for (const [name, keys] of Object.entries({ channel: CHANNEL_STEPS, programme: PROGRAM_STEPS })) {
    const before = await readWork(session)
    // The pause runs beside the key press, so its duration isn't added to the 300 ms.
    for (const key of keys) await Promise.all([page.keyboard.press(key), page.waitForTimeout(PACE_MS)])
    // Takes the entries out, so that the next round doesn't count them again.
    const slowMoves = await page.evaluate(() => globalThis.slowMoves.splice(0))
    durations.push(...slowMoves)
    console.log(
      `${name} steps: ${(((await readWork(session)).busyMs - before.busyMs) / keys.length).toFixed(1)} ms of work each, painted after ${median(slowMoves)} ms in the middle`,
    )
    await page.getByTestId('zapper-next').waitFor()
  }

  await page.waitForTimeout(REST_MS)
  const late = [...durations, ...(await page.evaluate(() => globalThis.slowMoves))].filter(
    duration => duration > LIMIT_MS,
  )
  report({
    name: `Zapper: steps painted within ${LIMIT_MS} ms`,
    value: STEPS - late.length,
    unit: 'of 100',
    atLeast: 95,
  })
} finally {
  await box.close()
}
