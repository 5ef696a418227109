import { setTimeout as pause } from 'node:timers/promises'
import type { CDPSession, Page } from 'playwright-core'
import type { Random } from '../../local-service/catalogue/random'

/** One key or gesture. All of its random choices are made before it runs, so that a seed always gives the same ones. */
export interface Input {
  name: string
  perform(page: Page, session: CDPSession): Promise<void>
}

export const weighted = <Choice>(weights: [Choice, number][]): Choice[] =>
  weights.flatMap(([choice, weight]) => Array<Choice>(weight).fill(choice))

const KEYS = weighted([
  ['ArrowDown', 44],
  ['ArrowRight', 44],
  ['ArrowUp', 30],
  ['ArrowLeft', 24],
  ['Enter', 52],
  ['Escape', 16],
  ...['PageUp', 'PageDown', 'Space', 'i', 'r'].map((key): [string, number] => [key, 3]),
  ...['Backspace', ...',.bgmtsp0159'].map((key): [string, number] => [key, 1]),
])

const REPEAT_MS = 35
const LONG_PRESS_MS = 600
const SWIPE_STEPS = 5

export const pressKey = (key: string): Input => ({ name: key, perform: page => page.keyboard.press(key) })

const holdKey = (key: string, repeats: number): Input => ({
  name: `${key} held ${repeats}`,
  perform: async ({ keyboard }) => {
    for (let count = 0; count < repeats; count++) await Promise.all([keyboard.down(key), pause(REPEAT_MS)])
    await keyboard.up(key)
  },
})

export const twice = ({ name, perform }: Input): Input => ({
  name: `${name} twice`,
  perform: async (page, session) => {
    await perform(page, session)
    await perform(page, session)
  },
})

export const chooseKey = (random: Random): Input => {
  const key = random.pick(KEYS)
  if (random.chance(0.05)) return holdKey(key, random.whole(3, 15))
  return random.chance(0.1) ? twice(pressKey(key)) : pressKey(key)
}

/** In shares of the window's width and height. */
interface Point {
  x: number
  y: number
}

const touch = async (page: Page, session: CDPSession, path: Point[], holdMs = 0) => {
  const { width = 0, height = 0 } = page.viewportSize() ?? {}
  for (const [index, { x, y }] of path.entries()) {
    const touchPoints = [{ x: x * width, y: y * height }]
    await session.send('Input.dispatchTouchEvent', { type: index ? 'touchMove' : 'touchStart', touchPoints })
  }
  await pause(holdMs)
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

/** The middle of one of the controls that a finger can reach. */
const findControl = (page: Page, share: number) =>
  page.evaluate(share => {
    const points = [...document.querySelectorAll('[tabindex="0"], button, input, [role="button"]')].flatMap(element => {
      const { left, top, width, height } = element.getBoundingClientRect()
      const [x, y] = [left + width / 2, top + height / 2]
      return element.contains(document.elementFromPoint(x, y)) ? { x: x / innerWidth, y: y / innerHeight } : []
    })
    return points[Math.floor(share * points.length)] ?? { x: 0.5, y: 0.5 }
  }, share)

const formatPoint = ({ x, y }: Point) => `${Math.round(x * 100)},${Math.round(y * 100)}`

/** The device's Back. A script's `history.back()` right after another would skip the page's own entry. */
export const phoneBack: Input = {
  name: 'Back',
  perform: async page => {
    await page.evaluate(() => history.state !== null && history.back())
  },
}

/** Back on the home page leaves the application, and the new start takes as long as many gestures. */
const backInside: Input = {
  name: 'Back',
  perform: async (page, session) => {
    const isOnPage = await page.evaluate(() => lumo.navigationServices.getCurrentScreen() === 'BaseScreen')
    if (!isOnPage) await phoneBack.perform(page, session)
  },
}

const turnPhone: Input = {
  name: 'turn',
  perform: async page => {
    const { width = 0, height = 0 } = page.viewportSize() ?? {}
    await page.setViewportSize({ width: height, height: width })
    await pause(200)
    await page.setViewportSize({ width, height })
  },
}

export const chooseGesture = (random: Random): Input => {
  const [from, to] = [
    { x: random(), y: random() },
    { x: random(), y: random() },
  ]
  const tapControl: Input = {
    name: `control ${from.x.toFixed(2)}`,
    perform: async (page, session) => touch(page, session, [await findControl(page, from.x)]),
  }
  const doubleTapControl: Input = {
    name: `${tapControl.name} twice`,
    perform: async (page, session) => {
      const point = await findControl(page, from.x)
      await touch(page, session, [point])
      await touch(page, session, [point])
    },
  }
  const path = Array.from({ length: SWIPE_STEPS + 1 }, (_, step) => ({
    x: from.x + ((to.x - from.x) * step) / SWIPE_STEPS,
    y: from.y + ((to.y - from.y) * step) / SWIPE_STEPS,
  }))
  return random.pick(
    weighted<Input>([
      [tapControl, 48],
      [doubleTapControl, 8],
      [{ name: `tap ${formatPoint(from)}`, perform: (page, session) => touch(page, session, [from]) }, 12],
      [
        { name: `hold ${formatPoint(from)}`, perform: (page, session) => touch(page, session, [from], LONG_PRESS_MS) },
        2,
      ],
      [
        {
          name: `swipe ${formatPoint(from)} ${formatPoint(to)}`,
          perform: (page, session) => touch(page, session, path),
        },
        18,
      ],
      [backInside, 8],
      [phoneBack, 1],
      [{ name: 'type', perform: page => page.keyboard.type('ha') }, 2],
      [turnPhone, 1],
    ]),
  )
}
