import type { Page } from 'playwright-core'

/** How fast a remote control repeats a held key. */
const REPEAT_MS = 30

const find = (testId: string) => `document.querySelector('[data-testid=${testId}]')`

/** Holds once the guide has its texts, its focus and its logos. */
export const GUIDE_SHOWN = `${find('epgShelfTitle')} && ${find('epgSelectedProgram')} && ${find('epgProgram')}
  && !${find('epgProgramPlaceholder')}
  && [...document.querySelectorAll('[data-testid=epgChannel] img')].every(logo => logo.complete)`

/** Loads yesterday and the days after it for every channel. */
export const loadDays = (page: Page, days: number) =>
  page.evaluate(async days => {
    const { epg } = lumo.store
    epg.storeCreate()
    const guide = epg.vordal
    await guide?.init()
    const today = new Date(new Date().setHours(0, 0, 0, 0))
    const starts = Array.from({ length: days }, (_, day) => new Date(today).setDate(today.getDate() + day - 1))
    for (const channel of epg.channels) {
      guide?.setVisibleTvChannel(channel)
      await Promise.all(starts.map(start => guide?.loadPrograms(start, channel, true)))
    }
  }, days)

/** Whether a row lacks a cell somewhere between the channel column and the screen's edge, or a wide cell its title. */
const HAS_BLANK = `[...document.querySelectorAll('[data-testid=epgChannel]')].some(channel => {
  const GAP = 8
  const WIDE = 100
  const { top, right } = channel.getBoundingClientRect()
  if (top >= innerHeight) return false
  const cells = [...document.querySelectorAll('[data-testid=epgProgram]')]
    .map(cell => ({ box: cell.getBoundingClientRect(), title: cell.textContent }))
    .filter(({ box }) => Math.abs(box.top - top) < GAP)
    .sort((a, b) => a.box.left - b.box.left)
  let covered = right
  for (const { box, title } of cells) {
    if (box.left > covered + GAP || (!title && box.right - Math.max(box.left, right) > WIDE)) return true
    covered = Math.max(covered, box.right)
  }
  return covered < innerWidth - GAP
})`

/** After how many of the keys the first frame has a blank cell, or still shows the selection of before. */
export const countBlankFrames = async (page: Page, keys: string[], paceMs: number): Promise<number> => {
  let count = 0
  for (const key of keys) {
    await page.evaluate(`void (globalThis.isBlank = new Promise(resolve => {
      const readSelection = () => ${find('epgChannel')}.outerHTML + ${find('epgSelectedProgram')}.textContent
      const before = readSelection()
      const check = () => resolve(readSelection() === before || ${HAS_BLANK})
      addEventListener('keydown', () => requestAnimationFrame(check), { once: true, capture: true })
    }))`)
    await Promise.all([page.keyboard.press(key), page.waitForTimeout(paceMs)])
    if (await page.evaluate('isBlank')) count++
  }
  return count
}

/** Holds a key, and gives the longest time in milliseconds that one of its repeats had to wait for the program. */
export const timeHeldKey = async (page: Page, key: string, heldMs: number): Promise<number> => {
  await page.evaluate(`globalThis.longestWait = 0
    globalThis.noteWait ??= ({ timeStamp }) => (longestWait = Math.max(longestWait, performance.now() - timeStamp))
    addEventListener('keydown', noteWait, true)`)
  // Not awaited one by one: a remote control doesn't wait for the box either.
  const repeats: Promise<void>[] = []
  for (let time = 0; time < heldMs; time += REPEAT_MS) {
    repeats.push(page.keyboard.down(key))
    await new Promise(resolve => setTimeout(resolve, REPEAT_MS))
  }
  await Promise.all([...repeats, page.keyboard.up(key)])
  return page.evaluate('longestWait')
}
