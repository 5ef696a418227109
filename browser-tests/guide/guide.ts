import { afterAll, beforeAll, expect } from 'vitest'
import { type Application, type Device, startApplication, type Viewer } from '../harness'

export const setUpGuide = () => {
  let application: Application
  beforeAll(async () => {
    application = await startApplication()
  })
  afterAll(() => application.close())
  return {
    getService: () => application.service,
    open: (device: Device) => {
      application.service.reset()
      return application.open(device, { account: 'alex' })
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
