/*
 * Times the start of the application up to its welcome screen, in rounds that each take a floor
 * and then a fresh page. Every round yields a floor, a first paint and three moments in the page's
 * boot. Medians are taken for each step on its own, so the printed figures needn't come from the
 * same round.
 */
import { report } from './support/report'
import { SLOWDOWN, startSlowBox, timeFirstPaint, timeUntil } from './support/slowBox'
import { median } from './support/timing'

/** From switching a new television on to the splash, and to a welcome screen that takes keys. */
const ROUNDS = 5
/**
 * The screen being current isn't enough: an element must have focus and the splash must be gone,
 * or keys would have no visible effect.
 */
const TAKES_KEYS = `globalThis.lumo?.navigationServices.getCurrentScreen() === 'AuthenticateScreen'
  && document.activeElement !== document.body && !document.querySelector('[data-testid=Splash]')`

const box = await startSlowBox()
const rounds: Record<'floor' | 'splash' | 'program' | 'boot' | 'welcome', number>[] = []

try {
  for (let round = 0; round < ROUNDS; round += 1) {
    const floor = await box.timeFloor()
    const page = await box.load('/')
    // The names follow the order of the expressions below.
    const [program = 0, boot = 0, welcome = Number.NaN] = await timeUntil(page, [
      'globalThis.lumo',
      `globalThis.lumo?.store.appStoreState === 'LOADED'`,
      TAKES_KEYS,
    ])
    rounds.push({ floor, splash: await timeFirstPaint(page), program, boot, welcome })
    await page.close()
  }
} finally {
  await box.close()
}

/**
 * The type of `step` follows the record, so a misspelt step fails to compile.
 */
const medianOf = (step: keyof (typeof rounds)[number]) => median(rounds.map(round => round[step]))
const floor = medianOf('floor')

console.log(`Medians of ${ROUNDS} starts, processor slowed ${SLOWDOWN} times`)
console.log(`Program evaluated at ${medianOf('program').toFixed(0)} ms, booted at ${medianOf('boot').toFixed(0)} ms`)
report({ name: 'Start: splash painted', value: medianOf('splash'), unit: 'ms', floor, timesFloor: 1 })
report({ name: 'Start: welcome screen takes keys', value: medianOf('welcome'), unit: 'ms', floor, timesFloor: 4 })
