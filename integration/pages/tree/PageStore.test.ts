/*
 * Follows pages of the demo viewer's tree through their visits: what the home page resets and
 * reports, how the recordings page replaces its rails, and what the login page offers. The
 * recordings cases turn on `isReady`, which is false before a visit and after `resetStore`, and
 * becomes true when a visit runs to its end.
 */
import { describe, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { category, toNode } from '../../testing/categoryNode'
import { withDemoViewer } from '../../testing/demoViewer'
import { PageStore } from './PageStore'

const demo = withDemoViewer()

describe('the home page', () => {
  it('forgets entered PINs, and reports a migrated box only once', async () => {
    const dms = assertPresence(stores.dmsStore.dms)
    stores.dmsStore.dms = { ...dms, isSTBMigrationOperation: true, stbMigrationUrl: `${demo.service.url}/migration` }
    // The colons disappear on the way: `02:00:5E` ends up as `02005E` in the address checked
    // below.
    stores.appParamsStore.params = { ...stores.appParamsStore.params, silentLoginParams: { macLan: '02:00:5E' } }
    stores.loginStore.firstSTBAppliedSettings = true
    stores.parentalPinStore.lastParentalPinEnteredValue = 18
    const fetch = vi.spyOn(globalThis, 'fetch')

    await demo.root.homePage?.init()
    // The first visit clears `firstSTBAppliedSettings` right after its report, so the second one
    // must not add an event.
    await demo.root.homePage?.init()

    const events = fetch.mock.calls.filter(([url]) => String(url).endsWith('/migration/status/02005E'))
    expect(events.map(([, request]) => request?.body)).toEqual(['7'])
    expect(stores.parentalPinStore.lastParentalPinEnteredValue).toBe(0)
  })
})

describe('the recordings page', () => {
  it('builds new rails at each visit', async () => {
    const page = assertPresence(demo.root.recordingsPage)
    expect(page.isReady).toBe(false)
    await page.initRecordsPage()
    // Kept for comparison with the rail of the next visit.
    const firstRail = page.totalRecordsRail
    expect(page.isReady).toBe(true)
    expect(firstRail?.items.length).toBeGreaterThan(0)
    expect(firstRail?.additionalRail).toBe(assertPresence(page.scheduledRecordingSingleRail))

    page.resetStore()
    expect(page.isReady).toBe(false)
    await page.init()
    expect(page.totalRecordsRail).not.toBe(firstRail)
    // `init` creates the rail without loading it. The first rail was loaded because
    // `initRecordsPage` also calls the rail's own `init`.
    expect(page.totalRecordsRail?.isReady).toBe(false)
  })

  it('stays not ready when it is closed while it loads', async () => {
    const page = assertPresence(demo.root.recordingsPage)
    // The visit is registered synchronously and then waits for the recordings. The reset drops it
    // during that wait, so `init` returns before it builds rails or sets the flag.
    const visit = page.init()
    page.resetStore()
    await visit
    expect(page.isReady).toBe(false)
  })

  it('is ready and empty without a rail node', async () => {
    // Without children there is no node to build the total rail from, yet `init` still marks the
    // page as ready.
    const page = new PageStore(toNode(category('page/npvr')))
    await page.initRecordsPage()
    expect([page.isReady, page.totalRecordsRail]).toEqual([true, undefined])
  })
})

describe('the login page', () => {
  it('has a cover and a sign-up link', async () => {
    const { login } = demo.root
    await login.init()
    expect(login.image).toMatch(/^http.*\/height\/0\/width\/0$/)
    expect(login.items.find(({ type }) => type === 'sign_up')?.inAppLink).toMatch(/^https:/)
  })
})
