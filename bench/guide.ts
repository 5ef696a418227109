import type { CDPSession, Page } from 'playwright-core'
import { buildPage } from './support/build'
import { readBusyMs, startMeter, timeKey } from './support/keyMeter'
import { report } from './support/report'
import { startSlowBox } from './support/slowBox'
import { median } from './support/timing'

/** Opening the television guide and stepping through it, with 7 days loaded, beside a page of bare cells. */
const OPENINGS = 3
/** Steps in each direction. */
const SPAN = 10
/** The interval of a held key. */
const PACE_MS = 300
const REST_MS = 1500
const LOADED_DAYS = 7

const find = (testId: string) => `document.querySelector('[data-testid=${testId}]')`
const LOGOS_SHOWN = `[...document.querySelectorAll('[data-testid=epgChannel] img')].every(logo => logo.complete)`
const GUIDE_SHOWN = `${find('epgShelfTitle')} && !${find('epgProgramPlaceholder')} && ${LOGOS_SHOWN}`

const timeSteps = async (page: Page, session: CDPSession, forth: string, back: string) => {
  await page.waitForTimeout(REST_MS)
  const before = await readBusyMs(session)
  for (const key of [forth, back].flatMap(key => Array<string>(SPAN).fill(key)))
    await Promise.all([page.keyboard.press(key), page.waitForTimeout(PACE_MS)])
  return ((await readBusyMs(session)) - before) / (2 * SPAN)
}

const measure = async (page: Page, isShown: string) => {
  const session = await startMeter(page)
  const openings: number[] = []
  for (let round = 0; round < OPENINGS; round++) {
    await page.keyboard.press('m')
    await page.waitForTimeout(REST_MS)
    openings.push(await timeKey(page, 'g', isShown))
  }
  const elements = await page.locator('[data-testid=epgScreen] *').count()
  const rowStep = await timeSteps(page, session, 'ArrowDown', 'ArrowUp')
  const timeStep = await timeSteps(page, session, 'ArrowLeft', 'ArrowRight')
  return { firstOpening: openings[0] ?? Number.NaN, opening: median(openings), rowStep, timeStep, elements }
}

const loadAllDays = (page: Page) =>
  page.evaluate(async days => {
    const { epg } = lumo.store
    epg.storeCreate()
    const guide = epg.vordal
    await guide?.init()
    for (const channel of epg.channels) {
      guide?.setVisibleTvChannel(channel)
      const today = new Date(new Date().setHours(0, 0, 0, 0))
      const starts = Array.from({ length: days }, (_, day) => new Date(today).setDate(today.getDate() + day - 1))
      await Promise.all(starts.map(start => guide?.loadPrograms(start, channel, true)))
    }
  }, LOADED_DAYS)

const measureLineUp = async (channelCount: number) => {
  const box = await startSlowBox({ channelCount })
  try {
    const device = await box.newDevice()
    const bare = await device.newPage()
    await bare.setContent(await buildPage('guide.tsx'))
    const floor = await measure(bare, find('row'))
    await bare.close()

    const page = await box.openHome(device)
    await loadAllDays(page)
    return { floor, guide: await measure(page, GUIDE_SHOWN) }
  } finally {
    await box.close()
  }
}

const { guide, floor } = await measureLineUp(200)
const { guide: short } = await measureLineUp(41)

const compare = (name: string, key: keyof typeof guide, base: typeof guide, timesFloor: number, unit = 'ms') =>
  report({ name: `Guide: ${name}`, value: guide[key], unit, floor: base[key], timesFloor })

compare('first opening', 'firstOpening', floor, 1.5)
compare('opening', 'opening', floor, 1.5)
compare('row step', 'rowStep', floor, 1.5)
compare('time step', 'timeStep', floor, 1.5)
compare('row step, 200 channels to 41', 'rowStep', short, 1.1)
compare('time step, 200 channels to 41', 'timeStep', short, 1.1)
compare('elements, 200 channels to 41', 'elements', short, 1.1, 'elements')
