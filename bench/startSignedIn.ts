/*
 * Measures the start of a device that has already been signed in and used once. One page opens the
 * home page and is closed, then each round times the floor and a fresh load on that same device.
 * The page expressions in `STEPS` give one time per step, the medians are printed, and the last
 * one is reported against the floor.
 */
import { report } from './support/report'
import { SLOWDOWN, startSlowBox, timeUntil } from './support/slowBox'
import { median } from './support/timing'

/** From switching a signed-in television on to a home page that takes keys, with its channel running. */

const ROUNDS = 5
/**
 * The order matters: times are matched to names by position, and the last entry is the reported
 * one.
 */
const STEPS = {
  'integration layer booted': `globalThis.lumo?.store.appStoreState === 'LOADED'`,
  'rails loaded, channel requested': 'globalThis.lumo?.store.player.asset',
  'channel plays': 'globalThis.lumo?.store.player.isPlaying',
  'home page takes keys': `document.activeElement?.dataset.testid === 'maxiPlay'
    && !document.querySelector('[data-testid=Splash]')`,
}

const box = await startSlowBox()
const floors: number[] = []
const rounds: number[][] = []
try {
  const device = await box.newDevice()
  const firstUse = await box.openHome(device)
  await firstUse.close()

  for (let round = 0; round < ROUNDS; round += 1) {
    floors.push(await box.timeFloor(device))
    const page = await box.load('/', device)
    rounds.push(await timeUntil(page, Object.values(STEPS)))
    await page.close()
  }
} finally {
  await box.close()
}

const medians = Object.keys(STEPS).map((name, step) => ({ name, ms: median(rounds.map(times => times[step] ?? 0)) }))

console.log(`Medians of ${ROUNDS} starts, processor slowed ${SLOWDOWN} times`)
console.log(medians.map(({ name, ms }) => `${name} at ${ms.toFixed(0)} ms`).join('; '))
/**
 * NaN rather than 0, so that a missing last step can't pass for an instant start.
 */
const value = medians.at(-1)?.ms ?? Number.NaN
report({ name: 'Start: home page takes keys', value, unit: 'ms', floor: median(floors), timesFloor: 7 })
