import { describe, expect, it, vi } from 'vitest'
import { COLLECTIONS } from '../../../local-service/catalogue/collections'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { withDemoViewer } from '../../testing/demoViewer'
import { holdReply } from '../../testing/holdReply'
import { pendingFailure } from '../../testing/railService'

const demo = withDemoViewer()

describe('GridPageStoreV2', () => {
  it("shows a page's rail in the grid's presentation, and reuses it on return", async () => {
    const grid = stores.gridPageStoreV2
    const source = assertPresence(demo.root.homePage?.rails.find(({ name }) => name === 'Fresh this week'))
    await grid.init('unknown_grid', source.referenceId)
    const rail = assertPresence(grid.railStore)
    expect(grid.gridPage?.referenceId).toBe('default_grid')
    expect(rail).not.toBe(source)
    expect(rail).toMatchObject({ name: source.name, railHeight: grid.gridPage?.imageHeight, isRailEmpty: false })

    grid.onInvisible()
    expect(grid.isReady).toBe(false)
    await grid.init('unknown_grid', source.referenceId)
    expect(grid.isReady).toBe(true)
    expect(grid.railStore).toBe(rail)
  })

  it('builds the rail again for a new tree', async () => {
    const grid = stores.gridPageStoreV2
    await grid.init('poster_grid', COLLECTIONS.fresh)
    const rail = grid.railStore
    await stores.appStore.reloadCategoryTree()
    await grid.init('poster_grid', COLLECTIONS.fresh)
    expect(grid.railStore).not.toBe(rail)
  })

  it('loads the rail when a failed call is retried', async () => {
    const grid = stores.gridPageStoreV2
    demo.failOnce('channel/get')
    const load = grid.init('poster_grid', COLLECTIONS.fresh)
    const entry = await pendingFailure()
    expect([entry.type, grid.isReady]).toEqual(['high', false])
    await entry.onRetry()
    await load
    expect(grid.isReady).toBe(true)
    expect(grid.railStore?.items.length).toBeGreaterThan(0)
  })

  it('asks again for a grid whose page failed to load', async () => {
    const grid = stores.gridPageStoreV2
    vi.spyOn(console, 'error').mockImplementation(() => {})
    const mend = demo.service.addFault({ action: 'asset/list', code: '4711' })
    await grid.init('poster_grid', COLLECTIONS.fresh)
    expect(grid.railStore?.isRailEmpty).toBe(true)
    mend()
    grid.onInvisible()
    await grid.init('poster_grid', COLLECTIONS.fresh)
    expect(grid.railStore?.isRailEmpty).toBe(false)
  })

  it('shows the latest grid when an older one answers last', async () => {
    const grid = stores.gridPageStoreV2
    const held = holdReply(`"id":${COLLECTIONS.fresh}`)
    const older = grid.init('poster_grid', COLLECTIONS.fresh)
    await held.isHeld
    await grid.init('poster_grid', COLLECTIONS.praised)
    held.release()
    await older
    expect([grid.railStore?.channels, grid.lastTargetId]).toEqual([[COLLECTIONS.praised], COLLECTIONS.praised])
  })
})
