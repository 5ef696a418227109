import { expect, it } from 'vitest'
import { setUpSignedIn } from '../setUpApplication'
import { expectLoaded, readGuide } from './guide'

const { open, service } = await setUpSignedIn()

it('opens on the playing channel, keeps its place behind details and digits, plays and leaves', async () => {
  const viewer = await open('tv')
  const { page } = viewer
  const expectPlaying = (channel: number) =>
    page.waitForFunction(number => {
      const { currentLinearId, isPlaying } = lumo.store.player
      return isPlaying && lumo.store.epg.channels.find(({ id }) => id === currentLinearId)?.channelNumber === number
    }, channel)
  await page.waitForFunction(() => lumo.store.player.isPlaying)
  await viewer.press('g')
  await expectLoaded(viewer)

  await viewer.press('4')
  await viewer.expectScreen('EPGScreen')
  await expect.poll(() => readGuide(viewer)).toMatchObject({ channel: 4 })
  await expectLoaded(viewer)
  await viewer.press('Space')
  await viewer.expectScreen('PlayerScreen')
  await expectPlaying(4)

  await viewer.press('g')
  await viewer.expectScreen('EPGScreen')
  expect(await readGuide(viewer)).toMatchObject({ channel: 4, daysFromNow: 0 })
  await expectLoaded(viewer)
  const frame = page.getByTestId('epgSelectedProgram')
  expect(await frame.textContent()).toContain(await page.getByTestId('epgShelfTitle').textContent())

  await viewer.press('down', '.')
  await expectLoaded(viewer)
  await viewer.press('right', 'r')
  await frame.locator('svg').first().waitFor()
  const place = await readGuide(viewer)
  await viewer.press('ok')
  await viewer.expectScreen('DetailsScreen')
  await viewer.press('back')
  await viewer.expectScreen('EPGScreen')
  expect(await readGuide(viewer)).toEqual(place)

  // As when the operator has added channels.
  await page.evaluate(() => lumo.appStore.reloadChannelLists())
  await expectLoaded(viewer)
  await expect.poll(() => readGuide(viewer)).toEqual(place)

  await viewer.press('back')
  expect(await page.getByTestId('epgSelectedDay').textContent()).toBe('Tomorrow')
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
  expect(viewer.errors).toEqual([])
})

it('answers keys while a day fails, and asks for it again', async () => {
  const viewer = await open('tv')
  await viewer.press('g')
  await expectLoaded(viewer)
  const faults = `${service.url}/_control/faults`
  await fetch(faults, { method: 'POST', body: JSON.stringify({ action: 'asset/list', code: '1' }) })
  const failure = viewer.page.waitForResponse(
    async response =>
      response.url().includes('asset/action/list') && (await response.text()).includes('RevudaAPIException'),
  )
  await viewer.press(',', ',', ',')
  await failure
  await viewer.press('down')
  expect(await readGuide(viewer)).toMatchObject({ channel: 2, daysFromNow: -3 })
  expect(await viewer.page.getByTestId('epgProgramPlaceholder').count()).toBeGreaterThan(0)
  await viewer.page.getByTestId('epgSelectedProgram').getByText('No programme information').waitFor()

  await fetch(faults, { method: 'DELETE' })
  await expectLoaded(viewer)
  expect(await viewer.page.getByTestId('epgSelectedProgram').textContent()).toMatch(/\d:\d\d/)

  // A lost connection is the whole application's failure: its modal gets the keys.
  await fetch(faults, { method: 'POST', body: JSON.stringify({ status: 502 }) })
  await viewer.press(',', ',')
  await viewer.expectFocusOn('errorButton-tryAgain')
  await viewer.press('down', 'i', '1', 's', 'PageUp')
  await viewer.expectScreen('EPGScreen')
  expect(await readGuide(viewer)).toMatchObject({ channel: 2 })
})
