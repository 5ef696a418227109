import { afterAll, beforeAll, expect } from 'vitest'
import { type Application, type Device, startApplication, type Viewer } from '../harness'

/** A Wednesday before prime time. The demo's programmes and gaps depend on the day and the hour. */
const AFTERNOON = new Date(2026, 5, 10, 15, 10)

export const setUpGuide = () => {
  let application: Application
  beforeAll(async () => {
    application = await startApplication()
  })
  afterAll(() => application.close())
  return {
    getService: () => application.service,
    open: (device: Device) => {
      const clockShiftSeconds = Math.round((AFTERNOON.getTime() - Date.now()) / 1000)
      application.service.reset()
      application.service.shiftClock(clockShiftSeconds)
      return application.open(device, { account: 'alex', clockShiftSeconds })
    },
  }
}

export const readGuide = ({ page }: Viewer) =>
  page.evaluate(() => {
    const { currentChannel, currentProgram, selectedTime, verticalOffset, currentDayIndex, nowDayIndex } =
      lumo.store.epg
    return {
      channel: currentChannel?.channelNumber,
      programId: currentProgram?.id,
      selectedTime,
      verticalOffset,
      daysFromNow: currentDayIndex - nowDayIndex,
    }
  })

export const expectLoaded = async ({ page }: Viewer) => {
  await page.getByTestId('epgProgram').first().waitFor({ state: 'attached' })
  await expect.poll(() => page.getByTestId('epgProgramPlaceholder').count()).toBe(0)
}
