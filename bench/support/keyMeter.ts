import type { CDPSession, Page } from 'playwright-core'
import { SLOWDOWN } from './slowBox'

declare global {
  /** Milliseconds from the key to the paint, of the moves that took more than a frame. */
  var slowMoves: number[]
}

/** Slows the page down to a set-top box, and starts recording its slow keys. */
export const startMeter = async (page: Page): Promise<CDPSession> => {
  const session = await page.context().newCDPSession(page)
  // Processor time: what else the machine does meanwhile is not counted.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await page.evaluate(() => {
    globalThis.slowMoves = []
    const observer = new PerformanceObserver(list => {
      for (const { name, duration } of list.getEntries()) if (name === 'keydown') globalThis.slowMoves.push(duration)
    })
    observer.observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit)
  })
  return session
}

/** How long the page's main thread has worked so far, and how much of that was the program itself. */
export const readWork = async (session: CDPSession) => {
  const { metrics } = await session.send('Performance.getMetrics')
  const read = (metric: string) => (metrics.find(({ name }) => name === metric)?.value ?? 0) * 1000
  return { busyMs: read('TaskDuration'), scriptMs: read('ScriptDuration') }
}

/** Milliseconds from the key until the first frame in which `condition` holds has been painted. */
export const timeKey = async (page: Page, key: string, condition: string): Promise<number> => {
  await page.evaluate(`void (globalThis.painted = new Promise(resolve =>
    addEventListener('keydown', ({ timeStamp }) => {
      const check = () => (${condition} ? setTimeout(() => resolve(performance.now() - timeStamp)) : requestAnimationFrame(check))
      requestAnimationFrame(check)
    }, { once: true, capture: true })))`)
  await page.keyboard.press(key)
  return page.evaluate<number>('painted')
}

/** The percentage of `count` keys that were painted within the limit, given the durations of the slow ones. */
export const getPaintedInTime = (slowMoves: number[], count: number, limitMs: number): number =>
  (100 * (count - slowMoves.filter(duration => duration > limitMs).length)) / count
