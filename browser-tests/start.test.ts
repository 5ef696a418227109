import { afterAll, describe, expect, it } from 'vitest'
import { type Device, startApplication, waitFor } from './harness'

const application = await startApplication()
afterAll(application.close)

describe.concurrent('the application', () => {
  it.each<Device>(['tv', 'tablet', 'phone'])('opens on a %s without an error', async device => {
    const viewer = await application.open(device)
    await waitFor(async () => expect(await viewer.page.locator('#root').innerText()).not.toBe(''))
    expect(viewer.errors).toEqual([])
  })
})
