import { countCardRenders, goDownToRail, RENDER_COUNTER, readFocusedIndex } from '../browser-tests/rails/railsPage'
import type { RailStoreV2 } from '../integration'
import { COLLECTIONS } from '../local-service/catalogue/collections'
import { getBarePage } from './support/barePage'
import { startMeter } from './support/keyMeter'
import { backAndForth, MOVES, measure, press, REST_MS } from './support/keyMoves'
import { SLOWDOWN, startSlowBox } from './support/slowBox'

/** What a move along a rail and between rails costs on the real home page, with its pictures and its channel running. */
/** The interval of a held key between rails. */
const VERTICAL_PACE_MS = 250
const FAST_KEYS = { count: 12, apartMs: 30 }
/** It follows the hero rail, and is filled with the 200 channels to be long enough. */
const LONG_RAIL = 'Fresh this week'

const ALONG = backAndForth('ArrowRight', 'ArrowLeft', 5)

const box = await startSlowBox({ channelCount: 200 })
try {
  const device = await box.newDevice()
  await device.addInitScript(RENDER_COUNTER)

  const bare = await device.newPage()
  await bare.setContent(getBarePage(true))
  const floor = await measure(bare, await startMeter(bare), ALONG)
  await bare.close()

  const report = (name: string, { busyMs, slowMoves }: typeof floor, limitMs: number) => {
    const painted = MOVES - slowMoves.filter(duration => duration > limitMs).length
    const cost = `${busyMs.toFixed(1).padStart(6)} ms per move, ${(busyMs / floor.busyMs).toFixed(1)} × floor`
    console.log(`${name.padEnd(26)}${cost}, ${String(painted).padStart(3)} painted within ${limitMs} ms`)
  }
  console.log(`${MOVES} moves each, processor slowed ${SLOWDOWN} times`)
  report('bare page, sliding', floor, 33)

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
  const session = await startMeter(page)
  report('along the hero rail', await measure(page, session, ALONG), 33)
  const vertical = backAndForth('ArrowDown', 'ArrowUp', 2)
  report('from rail to rail', await measure(page, session, vertical, VERTICAL_PACE_MS), 50)

  await goDownToRail(page, LONG_RAIL)
  await press(page, ['ArrowRight'])
  report('from the second card', await measure(page, session, ALONG), 33)
  while ((await readFocusedIndex(page)) < 99) await press(page, ['ArrowRight'])
  report('from the hundredth card', await measure(page, session, ALONG), 33)

  const { updated, mounted } = await countCardRenders(page, () => press(page, ALONG.slice(0, 20)))
  console.log(`Per move ${updated / 20} cards render again and ${mounted / 20} is mounted off screen`)

  const start = await readFocusedIndex(page)
  const keys = []
  for (let key = 0; key < FAST_KEYS.count; key += 1) {
    keys.push(page.keyboard.down('ArrowLeft'), page.keyboard.up('ArrowLeft'))
    await new Promise(resolve => setTimeout(resolve, FAST_KEYS.apartMs))
  }
  await Promise.all([...keys, page.waitForTimeout(REST_MS)])
  console.log(
    `${start - (await readFocusedIndex(page))} of ${FAST_KEYS.count} keys ${FAST_KEYS.apartMs} ms apart moved`,
  )
  console.log('Aim: along a rail at most 1.5 × floor, 95 of 100 painted in time, 2 cards rendered, no key lost.')
} finally {
  await box.close()
}
