import { expect } from 'vitest'
import type { Viewer } from '../harness'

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
