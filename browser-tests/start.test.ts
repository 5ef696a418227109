import { afterAll, describe, expect, it } from 'vitest'
import { type Device, startApplication } from './harness'

const application = await startApplication()
afterAll(application.close)

describe('the application', () => {
  it.each<Device>(['tv', 'tablet', 'phone'])('opens on a %s without an error', async device => {
    const viewer = await application.open(device)
    await expect.poll(() => viewer.page.locator('#root').innerText()).not.toBe('')
    expect(viewer.errors).toEqual([])
  })
})
