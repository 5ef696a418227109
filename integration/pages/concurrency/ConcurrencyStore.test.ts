/*
 * Exercises the store through the shared container with a demo viewer: its settings, its loads,
 * and what remains after a failed or abandoned load.
 */
import { describe, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { withDemoViewer } from '../../testing/demoViewer'
import { signIn } from '../../testing/testApplication'

const demo = withDemoViewer()

describe('ConcurrencyStore', () => {
  it('takes its settings from the devices section', () => {
    // The section gives seconds and init multiplies by 1000, so 15 becomes 15,000 milliseconds.
    expect(stores.concurrencyStore).toMatchObject({ concurrencyPlayerErrorTtl: 15_000, concurrencyBuymore: true })
  })

  it('names the streaming devices, and keeps what it has when a load fails', async () => {
    await stores.loginStore.logoutUser()
    await signIn('busy')
    const store = stores.concurrencyStore
    await Promise.all([store.getConcurrencyDetails(), store.getConcurrencyLimitations()])
    expect(store.streamingDevices).toEqual([expect.objectContaining({ deviceBrandName: expect.any(String) })])

    vi.spyOn(console, 'warn').mockImplementation(() => {})
    vi.spyOn(console, 'error').mockImplementation(() => {})
    // The failure strikes after the household has loaded but before anything is stored, so the
    // limits and the count of 1 from the earlier load remain.
    demo.failOnce('streamingdevice/list')
    await store.getConcurrencyLimitations()
    expect(store.household).toMatchObject({ concurrentLimit: 1, totalStreamingDevices: 1 })
  })

  it('does not ask for the streams when told to use the stored count', async () => {
    await stores.concurrencyStore.getConcurrencyLimitations(true)
    // No count has been stored yet, so it stays undefined, while the device limit shows that the
    // household was loaded.
    expect(stores.concurrencyStore.household).toMatchObject({
      devicesLimit: expect.any(Number),
      totalStreamingDevices: undefined,
    })
  })

  it('drops a reply that arrives after the household is forgotten', async () => {
    const store = stores.concurrencyStore
    // Deliberately not awaited, so that the household is forgotten while the request is under way.
    const load = store.getConcurrencyDetails()
    store.forgetHousehold()
    await load
    expect([store.household, store.streamingDevices]).toEqual([undefined, undefined])
  })
})
