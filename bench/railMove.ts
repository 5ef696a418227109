import type { Page } from 'playwright-core'
import { countCardRenders, goDownToRail, RENDER_COUNTER, readFocusedIndex } from '../browser-tests/rails/railsPage'
import type { RailStoreV2 } from '../integration'
import { COLLECTIONS } from '../local-service/catalogue/collections'
import { backAndForth, PACE_MS, press, REST_MS } from './support/keyMoves'
import { MoveMeter, Moves } from './support/MoveMeter'
import { report } from './support/report'
import { SLOWDOWN, startSlowBox } from './support/slowBox'

/** What a move along a rail and between rails costs on the real home page, with its pictures and its channel running. */

const ROUNDS = 5
/** The interval of a held key between rails. */
const VERTICAL_PACE_MS = 250
const FAST_PACE_MS = 30
/** It follows the hero rail, and is filled with the 200 channels to be long enough. */
const LONG_RAIL = 'Fresh this week'

const ALONG = backAndForth('ArrowRight', 'ArrowLeft', 5, 10)
const UP_AND_DOWN = backAndForth('ArrowDown', 'ArrowUp', 2, 12)

const lengthenRail = (page: Page) =>
  page.evaluate(
    async ({ name, collection }) => {
      const children = lumo.appStore.rootStore?.children.flatMap(({ children }) => children) ?? []
      const rail = children.find((child): child is RailStoreV2 => child?.name === name)
      if (!rail) throw new Error(`No rail "${name}"`)
      Object.assign(rail, { channels: [collection], opcItemsLimit: Number.MAX_SAFE_INTEGER })
      rail.resetStore()
      await rail.init()
    },
    { name: LONG_RAIL, collection: COLLECTIONS.allChannels },
  )

const readFocusedRail = (page: Page) =>
  page
    .getByTestId('rail')
    .evaluateAll(rails => rails.findIndex(rail => rail.querySelector('[data-testid=focusedCard]')))

const goToCard = async (page: Page, index: number) => {
  for (let at = await readFocusedIndex(page); at !== index; at = await readFocusedIndex(page))
    await press(page, [at < index ? 'ArrowRight' : 'ArrowLeft'], 0)
  await press(page, ALONG)
}

/** Sends the keys without waiting for the page, as a remote control does. */
const countLostKeys = async (page: Page, key: string, count: number, readPlace: (page: Page) => Promise<number>) => {
  const start = await readPlace(page)
  const events = []
  for (let sent = 0; sent < count; sent += 1) {
    events.push(page.keyboard.down(key), page.keyboard.up(key))
    await new Promise(resolve => setTimeout(resolve, FAST_PACE_MS))
  }
  await Promise.all([...events, page.waitForTimeout(REST_MS)])
  return count - Math.abs((await readPlace(page)) - start)
}

const box = await startSlowBox({ channelCount: 200 })
try {
  const device = await box.newDevice()
  await device.addInitScript(RENDER_COUNTER)
  const bare = await MoveMeter.startBare(device)
  const page = await box.openHome(device)
  await lengthenRail(page)
  await goDownToRail(page, 'On now')
  const home = await MoveMeter.start(page)
  await Promise.all([press(bare.page, ALONG), press(page, [...ALONG, ...UP_AND_DOWN, ...ALONG])])

  const [floor, along, idle] = [new Moves(), new Moves(), new Moves()]
  for (let round = 0; round < ROUNDS; round += 1) {
    await home.measure(along, ALONG)
    await bare.measure(floor, ALONG)
    await home.measureIdle(idle)
    await home.measure(along, ALONG)
  }
  console.log(`Processor slowed ${SLOWDOWN} times. The running channel takes ${idle.busyMs.toFixed(1)} ms per move.`)
  const whole = { unit: 'ms', floor: floor.busyMs, hasAim: false } as const
  report({ name: 'Rail: script of a move', value: along.scriptMs - idle.scriptMs, unit: 'ms', atMost: 3 })
  report({ name: 'Rail: a whole move, slowed', value: along.busyMs - idle.busyMs, ...whole })

  const between = new Moves()
  for (let round = 0; round < ROUNDS; round += 1) await home.measure(between, UP_AND_DOWN, VERTICAL_PACE_MS)
  const channelMs = (idle.scriptMs * VERTICAL_PACE_MS) / PACE_MS
  report({ name: 'Rail to rail: script of a move', value: between.scriptMs - channelMs, unit: 'ms', atMost: 3.5 })
  console.log(`Median from key to paint: ${along.medianPaintMs} ms along, ${between.medianPaintMs} ms rail to rail`)

  // The second card comes before and after the hundredth, which cancels a drift of the machine's speed.
  await goDownToRail(page, LONG_RAIL)
  const [second, hundredth] = [new Moves(), new Moves()]
  for (const index of [1, 99, 99, 1]) {
    await goToCard(page, index)
    for (let round = 0; round < 3; round += 1) await home.measure(index === 1 ? second : hundredth, ALONG)
  }
  // A tenth is the spread between two runs of the same moves.
  report({
    name: 'Rail: 100th card to 2nd',
    value: hundredth.busyMs,
    unit: 'ms',
    floor: second.busyMs,
    timesFloor: 1.1,
  })

  const { updated } = await countCardRenders(page, () => press(page, ALONG))
  report({ name: 'Rail: rendered again per move', value: updated / ALONG.length, unit: 'cards', atMost: 2 })

  const lost = await home.slowed(
    async () =>
      (await countLostKeys(page, 'ArrowRight', 12, readFocusedIndex)) +
      (await countLostKeys(page, 'ArrowDown', 4, readFocusedRail)),
  )
  report({ name: `Rail: lost at ${FAST_PACE_MS} ms apart`, value: lost, unit: 'keys', atMost: 0 })
} finally {
  await box.close()
}
