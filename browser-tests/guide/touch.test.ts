import { expect, it } from 'vitest'
import type { Viewer } from '../harness'
import { setUpSignedIn } from '../setUpApplication'
import { expectLoaded, readGuide } from './guide'

const { open } = await setUpSignedIn()
const START = { x: 250, y: 500 }
const STEPS = 6

/** The events carry their own times, so the finger's speed doesn't depend on the machine's. */
const swipe = async ({ page }: Viewer, by: { x?: number; y?: number; restMs: number }) => {
  const session = await page.context().newCDPSession(page)
  // By the machine's clock, which the browser compares them with.
  const startSeconds = (performance.timeOrigin + performance.now()) / 1000
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number, restMs = 0) => {
    const point = { x: START.x + ((by.x ?? 0) * step) / STEPS, y: START.y + ((by.y ?? 0) * step) / STEPS }
    const timestamp = startSeconds + (step * 20 + restMs) / 1000
    return session.send('Input.dispatchTouchEvent', {
      type,
      timestamp,
      touchPoints: type === 'touchEnd' ? [] : [point],
    })
  }
  await send('touchStart', 0)
  for (let step = 1; step <= STEPS; step++) await send('touchMove', step)
  await send('touchEnd', STEPS, by.restMs)
}

it('follows a tablet that is turned', async () => {
  const viewer = await open('tablet')
  const { page } = viewer
  await page.getByTestId('BottomMenu_Guide').tap()
  await expectLoaded(viewer)
  const { selectedTime } = await readGuide(viewer)

  await page.setViewportSize({ width: 820, height: 1180 })
  const getBox = async (testId: string) => {
    const { x, y, width, height } = (await page.getByTestId(testId).boundingBox()) ?? {
      x: 0,
      y: 0,
      width: 0,
      height: 0,
    }
    return { left: x, top: y, center: x + width / 2, bottom: y + height }
  }
  await expect.poll(async () => (await getBox('epgLiveIndicator')).center).toBeCloseTo(410, -1)
  const [timeline, grid, menu] = [await getBox('epgTimeline'), await getBox('epgGrid'), await getBox('Bottom')]
  expect([grid.top, grid.bottom]).toEqual([timeline.bottom, menu.top])
  expect((await readGuide(viewer)).selectedTime).toBe(selectedTime)
  expect(viewer.errors).toEqual([])
})

it.each(['phone', 'tablet'] as const)('a %s drags, flings, changes the day and opens details', async device => {
  const viewer = await open(device)
  const { page } = viewer
  await page.getByTestId('BottomMenu_Guide').tap()
  await expectLoaded(viewer)
  const days = page.getByTestId('epgDays')
  const getDayCenter = async (name: string) => {
    const box = await days.getByText(name).boundingBox()
    return box ? Math.abs(box.x + box.width / 2 - (page.viewportSize()?.width ?? 0) / 2) : Infinity
  }
  await expect.poll(() => getDayCenter('Now')).toBeLessThan(2)
  const start = await readGuide(viewer)

  await swipe(viewer, { y: -180, restMs: 300 })
  await swipe(viewer, { x: -180, restMs: 300 })
  const dragged = await readGuide(viewer)
  expect(dragged.verticalOffset).toBe(start.verticalOffset + 180)
  expect((dragged.selectedTime - start.selectedTime) / 60_000).toBeCloseTo(60, -0.5)

  // 1000 points per second run on for 500 / 3 minutes. The browser blurs the events' times, and so the speed.
  await swipe(viewer, { x: -120, restMs: 0 })
  const getMinutes = async () => ((await readGuide(viewer)).selectedTime - dragged.selectedTime) / 60_000
  await expect.poll(getMinutes).toBeCloseTo(40 + 500 / 3, -0.5)
  await viewer.expectScreen('EPGScreen')

  await days.getByText('Tomorrow').tap()
  await expect.poll(() => getDayCenter('Tomorrow')).toBeLessThan(2)
  await expectLoaded(viewer)
  const place = await readGuide(viewer)
  await page.touchscreen.tap(START.x, 210)
  await viewer.expectScreen('DetailsScreen')
  await page.goBack()
  await viewer.expectScreen('EPGScreen')
  expect(await readGuide(viewer)).toMatchObject({
    selectedTime: place.selectedTime,
    verticalOffset: place.verticalOffset,
  })

  // The grid ends with its last channel and its last day, and a tap on the active tab leads back.
  const { endDate, channelCount } = await page.evaluate(() => {
    const { epg } = lumo.store
    const { endDate = 0 } = epg.daysList.at(-1) ?? {}
    epg.setSelectedTime(endDate)
    epg.setVerticalOffset(10_000)
    return { endDate, channelCount: epg.channels.length }
  })
  await swipe(viewer, { x: -180, restMs: 300 })
  await swipe(viewer, { y: -180, restMs: 300 })
  const end = await readGuide(viewer)
  expect((endDate - end.selectedTime) / 60_000).toBeCloseTo(60, -0.5)
  const rowsBelow = channelCount - end.verticalOffset / 52
  expect(rowsBelow).toBeGreaterThan(8)
  await page.getByTestId('BottomMenu_Guide').tap()
  await expect.poll(async () => (await readGuide(viewer)).verticalOffset).toBe(0)

  await page.getByTestId('epgChannel').nth(1).tap()
  await viewer.expectScreen('PlayerScreen')
  expect(viewer.errors).toEqual([])
})
