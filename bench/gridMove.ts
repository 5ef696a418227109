import { openGrid, readPlace } from '../browser-tests/grids/gridPage'
import { COLLECTIONS } from '../local-service/catalogue/collections'
import { backAndForth, press } from './support/keyMoves'
import { MoveMeter, Moves } from './support/MoveMeter'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'

/** What a move in a full-page grid costs. The home page's channel runs on behind the grid; its time is taken off. */
const ROUNDS = 5
const ALONG = backAndForth('ArrowRight', 'ArrowLeft', 3, 12)
const BETWEEN_ROWS = backAndForth('ArrowDown', 'ArrowUp', 3, 12)
const COLUMNS = 6

const box = await startSlowBox()
try {
  const device = await box.newDevice()
  const bare = await MoveMeter.startBare(device)
  const page = await box.openHome(device)
  await openGrid(page, 'poster_grid', COLLECTIONS.everything)
  await page.getByTestId('focusedGridCard').waitFor()
  const grid = await MoveMeter.start(page)

  for (const card of [3, 300]) {
    while ((await readPlace(page)).row < Math.floor(card / COLUMNS)) await press(page, ['ArrowDown'], 30)
    await Promise.all([press(bare.page, ALONG), press(page, [...BETWEEN_ROWS, ...ALONG])])

    const [floor, along, between, idle] = [new Moves(), new Moves(), new Moves(), new Moves()]
    for (let round = 0; round < ROUNDS; round += 1) {
      await grid.measure(along, ALONG)
      await grid.measure(between, BETWEEN_ROWS)
      await bare.measure(floor, ALONG)
      await grid.measureIdle(idle)
    }
    console.log(`Beside each move, the running channel takes ${idle.busyMs.toFixed(1)} ms`)
    for (const { name, moves, atMost } of [
      { name: 'along a row', moves: along, atMost: 3.5 },
      { name: 'between rows', moves: between, atMost: 5 },
    ]) {
      const at = `${name} at card ${card}`
      report({ name: `Grid: script of a move ${at}`, value: moves.scriptMs - idle.scriptMs, unit: 'ms', atMost })
      const value = moves.busyMs - idle.busyMs
      report({ name: `Grid: a whole move ${at}, slowed`, value, unit: 'ms', floor: floor.busyMs, hasAim: false })
    }
  }
} finally {
  await box.close()
}
