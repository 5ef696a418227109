import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { shiftDate } from '../../scripts/testClock'
import { type Application, type Viewer, waitFor } from '../harness'
import { TRACK_TIMERS } from './trackTimers'

const DAY_S = 86_400
/** Shorter timers belong to requests and animations that are under way, not to the calendar. */
const LONG_TIMER_MS = 30_000
/** Of one request to the service; a call of several has a multiple. No other timer does. */
const REQUEST_LIMIT_MS = 29_000

export const waitForPicture = (page: Page) =>
  page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)

/** Opens a television whose timers can be counted and run. */
export const switchOn = async (application: Application): Promise<Viewer> => {
  const viewer = await application.open('tv', { account: 'alex', viewport: { width: 960, height: 540 } })
  await viewer.page.addInitScript(TRACK_TIMERS)
  // Eight days later everything loads at once, and a busy machine may need longer than the usual ten seconds.
  await viewer.page.route(/configurations.*servebydevice/i, async route => {
    const response = await route.fetch()
    const { params } = await response.json()
    await route.fulfill({ response, json: { params: { ...params, server_time_out: REQUEST_LIMIT_MS / 1000 } } })
  })
  await viewer.page.reload()
  await viewer.expectScreen('BaseScreen')
  await waitForPicture(viewer.page)
  return viewer
}

/** Leaves the limits of calls to the service alone: the days would end those that are under way. */
const runDueTimers = (page: Page) =>
  page.evaluate(
    ([longMs, requestLimitMs]) => {
      for (const [id, { delayMs, dueAt, run }] of [...timers]) {
        const isOfCalendar = delayMs >= longMs && delayMs % requestLimitMs !== 0
        if (isOfCalendar && dueAt <= Date.now() && timers.has(id)) run()
      }
    },
    [LONG_TIMER_MS, REQUEST_LIMIT_MS] as const,
  )

/** Moves both clocks on, and runs each timer once that would have come due meanwhile. */
export const passDays = async ({ service }: Application, { page }: Viewer, days: number) => {
  service.shiftClock(days * DAY_S)
  await page.evaluate(shiftDate(days * DAY_S))
  await runDueTimers(page)
}

/** Like `passDays`, in steps so small that each timer runs as often as in real time. `seconds` count from the start. */
export const passTo = async ({ service }: Application, { page }: Viewer, seconds: number) => {
  service.shiftClock(seconds)
  // Always from the real clock, or each step would make the page's a little slower.
  await page.evaluate(`globalThis.MachineDate ??= Date; Date = MachineDate; ${shiftDate(seconds)}`)
  await runDueTimers(page)
}

const assertOnAir = (name: string, { startDate, endDate, now }: Record<'startDate' | 'endDate' | 'now', number>) =>
  assert.ok(startDate <= now && now <= endDate, `${name} is of ${new Date(startDate)}, but it is ${new Date(now)}`)

/** The home page's rails, the channel and the guide must all show what is on the air by the page's clock. */
export const expectPresent = async (viewer: Viewer) => {
  const { page } = viewer
  await waitFor(async () => {
    const { isPlaying, ...programme } = await page.evaluate(() => {
      const { isPlaying, currentProgramStartDate: startDate, currentProgramEndDate: endDate } = lumo.store.player
      return { isPlaying, startDate, endDate, now: Date.now() }
    })
    assertOnAir("The channel's programme", programme)
    assert.ok(isPlaying, 'The channel has stopped')
  })

  await waitFor(async () => {
    const { onAir, lastMissed, now } = await page.evaluate(() => {
      const rails = lumo.appStore.rootStore?.children.flatMap(child => ('rails' in child ? child.rails : [])) ?? []
      const [live, missed] = ['On now', 'Missed last night?'].map(title => rails.find(rail => rail.name === title))
      return {
        onAir: live?.items.slice(0, 3).map(item => {
          const { startDate = 0, endDate = 0 } = ('currentProgram' in item && item.currentProgram?.data) || {}
          return { startDate, endDate }
        }),
        lastMissed: Math.max(...(missed?.items ?? []).map(item => Number(Reflect.get(Object(item).data, 'endDate')))),
        now: Date.now(),
      }
    })
    assert.equal(onAir?.length, 3)
    for (const programme of onAir) assertOnAir("A live card's programme", { ...programme, now })
    assert.ok(now - lastMissed < 2 * DAY_S * 1000, `"Missed last night?" ends with ${new Date(lastMissed)}`)
  })

  await viewer.press('g')
  await waitFor(async () => {
    const programme = await page.evaluate(() => {
      const { startDate = 0, endDate = 0 } = lumo.store.epg.currentShelfProgram?.data ?? {}
      return { startDate, endDate, now: Date.now() }
    })
    assertOnAir("The guide's programme", programme)
  })
}
