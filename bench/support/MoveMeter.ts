import type { BrowserContext, CDPSession, Page } from 'playwright-core'
import { getBarePage } from './barePage'
import { getPaintedInTime, readWork, startMeter } from './keyMeter'
import { PACE_MS, press } from './keyMoves'
import { SLOWDOWN } from './slowBox'
import { median } from './timing'

/** A key's duration is reported only after its paint. */
const LAST_PAINT_MS = 200
const IDLE_MS = 1000

/** The rounds of one kind of move. */
export class Moves {
  private readonly roundsMs: number[] = []
  private readonly scriptRoundsMs: number[] = []
  private readonly slowMoves: number[] = []
  private count = 0

  add(busyMs: number, scriptMs: number, count: number, slowMoves: number[]): void {
    this.roundsMs.push(busyMs / count)
    this.scriptRoundsMs.push(scriptMs / count)
    this.slowMoves.push(...slowMoves)
    this.count += count
  }

  /** Main-thread time per move, as the median of the rounds. */
  get busyMs(): number {
    return median(this.roundsMs)
  }

  /**
   * The script's part of a move at full speed. That is what a device has to do as well, while the browser's styles,
   * layout and paint are the work of its native views.
   */
  get scriptMs(): number {
    return median(this.scriptRoundsMs)
  }

  /** From the key to the paint. The browser reports it in steps of 8 ms, and not at all below 16. */
  get medianPaintMs(): number {
    return median([...this.slowMoves, ...Array<number>(Math.max(0, this.count - this.slowMoves.length)).fill(8)])
  }

  getPaintedWithin(limitMs: number): number {
    return getPaintedInTime(this.slowMoves, this.count, limitMs)
  }
}

/**
 * Measures a page in short rounds. Alternate them with those of the floor: a machine's speed drifts. The page is slowed
 * only during a round, since a slowed page keeps a whole core busy.
 */
export class MoveMeter {
  private constructor(
    readonly page: Page,
    private readonly session: CDPSession,
  ) {}

  static async start(page: Page): Promise<MoveMeter> {
    const meter = new MoveMeter(page, await startMeter(page))
    await meter.setSlowdown(1)
    return meter
  }

  static async startBare(device: BrowserContext, { slides } = { slides: true }): Promise<MoveMeter> {
    const page = await device.newPage()
    await page.setContent(getBarePage(slides))
    return MoveMeter.start(page)
  }

  async slowed<Result>(work: () => Promise<Result>): Promise<Result> {
    await this.page.bringToFront()
    await this.setSlowdown(SLOWDOWN)
    return work().finally(() => this.setSlowdown(1))
  }

  /** Adds a round to `moves`. */
  async measure(moves: Moves, keys: string[], paceMs = PACE_MS): Promise<void> {
    const move = () => press(this.page, keys, paceMs)
    const scriptMs = await this.timeScript(move)
    await this.page.evaluate('slowMoves = []')
    const busyMs = await this.slowed(() => this.timeBusy(move))
    await this.page.waitForTimeout(LAST_PAINT_MS)
    moves.add(busyMs, scriptMs, keys.length, await this.page.evaluate(() => globalThis.slowMoves))
  }

  /** What the page works without any key in the time of one move, such as for a running channel. */
  async measureIdle(idle: Moves): Promise<void> {
    const rest = () => this.page.waitForTimeout(IDLE_MS)
    const scriptMs = await this.timeScript(rest)
    idle.add(await this.slowed(() => this.timeBusy(rest)), scriptMs, IDLE_MS / PACE_MS, [])
  }

  private async timeBusy(work: () => Promise<void>): Promise<number> {
    const before = await readWork(this.session)
    await work()
    return (await readWork(this.session)).busyMs - before.busyMs
  }

  private async timeScript(work: () => Promise<void>): Promise<number> {
    await this.page.bringToFront()
    const before = await readWork(this.session)
    await work()
    return (await readWork(this.session)).scriptMs - before.scriptMs
  }

  private async setSlowdown(rate: number): Promise<void> {
    await this.session.send('Emulation.setCPUThrottlingRate', { rate })
  }
}
