import type { Page } from 'playwright-core'
import { buildPage } from './support/build'
import { countBlankFrames, GUIDE_SHOWN, loadDays, timeHeldKey } from './support/guidePage'
import { readWork, startMeter, timeKey } from './support/keyMeter'
import { backAndForth, press } from './support/keyMoves'
import { report } from './support/report'
import { SLOWDOWN, startSlowBox } from './support/slowBox'
import { median } from './support/timing'

/**
 * Opening the television guide and stepping through it, with 7 days loaded and a channel running behind it, beside a
 * page of bare cells. The pages take turns, so that all meet the same load of the machine.
 */
const LOADED_DAYS = 7
const LATER_OPENINGS = 3
const ROUNDS = 6
const STEPS_PER_TURN = 3
/** The interval of a held key. */
const PACE_MS = 300
const HELD_MS = 1500
/** Long enough for the home page, and for the guide's card, to come to rest. */
const REST_MS = 1200
const CHECKED_STEPS = [...backAndForth('ArrowDown', 'ArrowUp', 3, 6), ...backAndForth('ArrowLeft', 'ArrowRight', 3, 6)]

const createSubject = async (page: Page, isShown: string) => {
  const session = await startMeter(page)
  const slowDown = (rate: number) => session.send('Emulation.setCPUThrottlingRate', { rate })
  await slowDown(1)
  // Loading a week of all channels at once leaves more garbage than any viewer would.
  await session.send('HeapProfiler.collectGarbage')
  const times = {
    openings: [] as number[],
    rowSteps: [] as number[],
    timeSteps: [] as number[],
    rests: [] as number[],
    /** At full speed, and of the script alone. */
    script: { rowSteps: [] as number[], timeSteps: [] as number[], rests: [] as number[] },
  }

  /** A slowed page keeps a core busy even at rest, so only the one whose turn it is is slowed. */
  const takeTurn = async (act: () => Promise<unknown>) => {
    await slowDown(SLOWDOWN)
    await act()
    await slowDown(1)
  }

  /** The main thread's work in the time of one step. Without a key, that is the running channel's. */
  const timeStep = async (key?: string) => {
    const before = await readWork(session)
    await (key ? press(page, [key], PACE_MS) : page.waitForTimeout(PACE_MS))
    const { busyMs, scriptMs } = await readWork(session)
    return { busyMs: busyMs - before.busyMs, scriptMs: scriptMs - before.scriptMs }
  }

  const timeScript = async (sideways: string) => {
    const { rests, rowSteps, timeSteps } = times.script
    for (let step = 0; step < STEPS_PER_TURN; step++) {
      rests.push((await timeStep()).scriptMs)
      rowSteps.push((await timeStep('ArrowDown')).scriptMs)
      timeSteps.push((await timeStep(sideways)).scriptMs)
    }
  }

  return {
    page,
    times,
    takeTurn,
    open: () => takeTurn(async () => times.openings.push(await timeKey(page, 'g', isShown))),
    step: async (sideways: string) => {
      await timeScript(sideways)
      await takeTurn(async () => {
        times.rests.push((await timeStep()).busyMs)
        for (let step = 0; step < STEPS_PER_TURN; step++) times.rowSteps.push((await timeStep('ArrowDown')).busyMs)
        for (let step = 0; step < STEPS_PER_TURN; step++) times.timeSteps.push((await timeStep(sideways)).busyMs)
      })
    },
    countElements: () => page.locator('[data-testid=epgScreen] *').count(),
  }
}

const openLineUp = async (box: Awaited<ReturnType<typeof startSlowBox>>) => {
  const page = await box.openHome(await box.newDevice())
  await loadDays(page, LOADED_DAYS)
  return createSubject(page, GUIDE_SHOWN)
}

const longBox = await startSlowBox({ channelCount: 200 })
// The demo has no shorter line-up.
const shortBox = await startSlowBox({ channelCount: 41 })
try {
  const bare = await (await longBox.newDevice()).newPage()
  await bare.setContent(await buildPage('guide.tsx'))
  const floor = await createSubject(bare, `document.querySelector('[data-testid=row]')`)
  const [guide, short] = await Promise.all([openLineUp(longBox), openLineUp(shortBox)])
  const subjects = [floor, guide, short]

  for (let round = 0; round <= LATER_OPENINGS; round++) {
    if (round > 0) for (const { page } of subjects) await page.keyboard.press('m')
    await bare.waitForTimeout(REST_MS)
    for (const subject of subjects) await subject.open()
  }
  await bare.waitForTimeout(REST_MS)
  const elements = { value: await guide.countElements(), floor: await short.countElements() }
  for (let round = 0; round < ROUNDS; round++) {
    const order = round % 2 ? [floor, short, guide] : subjects
    for (const subject of order) await subject.step(round < ROUNDS / 2 ? 'ArrowLeft' : 'ArrowRight')
  }

  const channelMs = median(guide.times.rests)
  console.log(`Of each step, the running channel takes ${channelMs.toFixed(0)} ms`)
  for (const { name, read, atMost } of [
    // It also takes the home page apart, with all the rails that it has shown so far.
    { name: 'first opening', read: (times: number[]) => times.slice(0, 1), atMost: 600 },
    { name: 'later openings', read: (times: number[]) => times.slice(1), atMost: 250 },
  ]) {
    const medians = { value: median(read(guide.times.openings)), floor: median(read(floor.times.openings)) }
    report({ name: `Guide: ${name}`, ...medians, unit: 'ms', atMost })
  }
  const { script } = guide.times
  for (const { name, steps, atMost } of [
    { name: 'row step', steps: 'rowSteps', atMost: 5 },
    { name: 'time step', steps: 'timeSteps', atMost: 6.5 },
  ] as const) {
    const scriptMs = median(script[steps]) - median(script.rests)
    report({ name: `Guide: script of a ${name}`, value: scriptMs, unit: 'ms', atMost })
    const whole = { value: median(guide.times[steps]) - channelMs, floor: median(floor.times[steps]) }
    report({ name: `Guide: a whole ${name}, slowed`, ...whole, unit: 'ms', hasAim: false })
  }
  // Work for each channel would make it five times as much.
  for (const { name, steps } of [
    { name: 'row step', steps: 'rowSteps' },
    { name: 'time step', steps: 'timeSteps' },
  ] as const) {
    const medians = { value: median(guide.times[steps]), floor: median(short.times[steps]) }
    report({ name: `Guide: ${name}, 200 channels to 41`, ...medians, unit: 'ms', timesFloor: 1.3 })
  }
  report({ name: 'Guide: elements, 200 channels to 41', ...elements, unit: 'elements', timesFloor: 1.1 })

  await guide.takeTurn(async () => {
    const blank = await countBlankFrames(guide.page, CHECKED_STEPS, PACE_MS)
    report({ name: 'Guide: blank cell in the first frame', value: blank, unit: 'steps', atMost: 0 })
    const waits = [
      await timeHeldKey(guide.page, 'ArrowDown', HELD_MS),
      await timeHeldKey(guide.page, 'ArrowRight', HELD_MS),
    ]
    // A repeat that waits less than the interval of the steps has no second step waiting behind it.
    report({ name: 'Guide: longest wait of a held key', value: Math.max(...waits), unit: 'ms', atMost: PACE_MS })
  })
} finally {
  await Promise.all([longBox.close(), shortBox.close()])
}
