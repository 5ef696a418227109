import { expect } from 'vitest'
import { type Application, type Device, type OpenOptions, type Viewer, waitFor } from '../harness'
import { startWatching } from '../playerScreen/watching'

export const expectCount = (viewer: Viewer, testID: string, count: number) =>
  waitFor(async () => expect(await viewer.page.getByTestId(testID).locator('visible=true').count()).toBe(count))

export const expectFailureBanner = (viewer: Viewer) => viewer.page.getByTestId('errorFlash').waitFor()

export const expectVideoHeight = ({ page }: Viewer, height: number) =>
  waitFor(async () => expect(await page.evaluate(() => document.querySelector('video')?.videoHeight)).toBe(height))

export const expectVolume = ({ page }: Viewer, volume: number) =>
  waitFor(async () => expect(await page.evaluate(() => document.querySelector('video')?.volume)).toBe(volume))

export const readAgeLevel = ({ page }: Viewer) => page.evaluate(() => lumo.store.session.ageRestrictionLevel)

export const openHome = async (viewer: Viewer) => {
  await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('BaseScreen', { link: lumo.store.homePageLink }))
  await viewer.expectScreen('BaseScreen')
}

/** Opens the television's profile at the section of this subtype. */
export const openSection = ({ page }: Viewer, section?: string) =>
  page.evaluate(section => lumo.navigationServices.replaceRoot('ProfileScreen', { section }), section)

/** Opens the profile as `alex`; on television at the section of this subtype. */
export const openProfile = async (
  application: Application,
  device: Device,
  section?: string,
  options?: OpenOptions,
) => {
  const viewer = await startWatching(application, device, options)
  if (device !== 'tv') await viewer.page.getByTestId('headerProfile').tap()
  else await openSection(viewer, section)
  return viewer
}
