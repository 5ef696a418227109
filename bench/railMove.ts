import type { CDPSession, Page } from 'playwright-core'
import { countCardRenders, goDownToRail, RENDER_COUNTER, readFocusedIndex } from '../browser-tests/rails/railsPage'
import type { RailStoreV2 } from '../integration'
import { COLLECTIONS } from '../local-service/catalogue/collections'
import { getBarePage } from './support/barePage'
import { getPaintedInTime, readBusyMs, startMeter } from './support/keyMeter'
import { backAndForth, measure, PACE_MS, press, REST_MS } from './support/keyMoves'
import { report } from './support/report'
import { SLOWDOWN, startSlowBox } from './support/slowBox'

/** What a move along a rail and between rails costs on the real home page, with its pictures and its channel running. */

const AT_REST_MS = 4000
/** The interval of a held key between rails. */
const VERTICAL_PACE_MS = 250
const FAST_KEYS = { count: 12, apartMs: 30 }
/** It follows the hero rail, and is filled with the 200 channels to be long enough. */
const LONG_RAIL = 'Fresh this week'

const ALONG = backAndForth('ArrowRight', 'ArrowLeft', 5)
const ALONG_LONGER = backAndForth('ArrowRight', 'ArrowLeft', 5, 100)
const UP_AND_DOWN = backAndForth('ArrowDown', 'ArrowUp', 2)

/** What the page works without any key in the time of one move. Nearly all of it is the stream's. */
const measureAtRest = async (page: Page, session: CDPSession) => {
  const before = await readBusyMs(session)
  await page.waitForTimeout(AT_REST_MS)
  return (((await readBusyMs(session)) - before) * PACE_MS) / AT_REST_MS
}

const box = await startSlowBox({ channelCount: 200 })
try {
  const device = await box.newDevice()
  await device.addInitScript(RENDER_COUNTER)

  const bare = await device.newPage()
  await bare.setContent(getBarePage(true))
  const floor = await measure(bare, await startMeter(bare), ALONG)
  await bare.close()

  const page = await box.openHome(device)
  await page.evaluate(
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
  await goDownToRail(page, 'On now')
  await press(page, ALONG.slice(0, 10))
  const session = await startMeter(page)
  const hero = await measure(page, session, ALONG_LONGER)
  const restMs = await measureAtRest(page, session)
  console.log(`Processor slowed ${SLOWDOWN} times. The running channel takes ${restMs.toFixed(1)} ms per move.`)
  const cost = { unit: 'ms', floor: floor.busyMs, timesFloor: 1.5 }
  report({ name: 'Rail: a move and the running channel', value: hero.busyMs, ...cost })
  report({ name: 'Rail: a move alone', value: hero.busyMs - restMs, ...cost })
  report({
    name: 'Rail: painted within 33 ms',
    value: getPaintedInTime(hero.slowMoves, ALONG_LONGER.length, 33),
    unit: '%',
    floor: getPaintedInTime(floor.slowMoves, ALONG.length, 33),
    atLeast: 95,
  })

  const { slowMoves } = await measure(page, session, UP_AND_DOWN, VERTICAL_PACE_MS)
  const value = getPaintedInTime(slowMoves, UP_AND_DOWN.length, 50)
  report({ name: 'Rail to rail: painted within 50 ms', value, unit: '%', atLeast: 95 })

  await goDownToRail(page, LONG_RAIL)
  await press(page, ['ArrowRight'])
  const second = await measure(page, session, ALONG)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  while ((await readFocusedIndex(page)) < 99) await press(page, ['ArrowRight'], FAST_KEYS.apartMs)
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const { busyMs } = await measure(page, session, ALONG)
  // A tenth is the spread between two runs of the same moves.
  report({ name: 'Rail: 100th card to 2nd', value: busyMs, unit: 'ms', floor: second.busyMs, timesFloor: 1.1 })

  const { updated } = await countCardRenders(page, () => press(page, ALONG.slice(0, 10)))
  report({ name: 'Rail: rendered again per move', value: updated / 10, unit: 'cards', atMost: 2 })

  const start = await readFocusedIndex(page)
  const keys = []
  for (let key = 0; key < FAST_KEYS.count; key += 1) {
    keys.push(page.keyboard.down('ArrowLeft'), page.keyboard.up('ArrowLeft'))
    await new Promise(resolve => setTimeout(resolve, FAST_KEYS.apartMs))
  }
  await Promise.all([...keys, page.waitForTimeout(REST_MS)])
  const lost = FAST_KEYS.count - (start - (await readFocusedIndex(page)))
  report({ name: `Rail: lost at ${FAST_KEYS.apartMs} ms apart`, value: lost, unit: 'keys', atMost: 0 })
} finally {
  await box.close()
}
