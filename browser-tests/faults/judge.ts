import { setTimeout as pause } from 'node:timers/promises'
import type { Call, Fault, Kind } from './faultyNetwork'
import type { Journey, Step } from './journeys'
import type { Screen } from './readScreen'
import type { Visit } from './Visit'

/**
 * `well`: as without the fault. `repeated`: the viewer had to repeat a key, and was not told why.
 * `told`: a message, and a way on. `silent`: something is missing or false without a word.
 * `dead`: an endless loader or blank page, keys without effect, or a message that no key closes.
 */
export const OUTCOMES = ['well', 'repeated', 'told', 'silent', 'dead'] as const
export type Outcome = (typeof OUTCOMES)[number]

/** What an undisturbed run shows at the end of each step. */
export interface Baseline {
  calls: Call[]
  steps: string[][]
  /** Every line that was ever there, to tell messages from content. */
  usual: Set<string>
  errors: string[]
}

export interface Verdict {
  outcome: Outcome
  detail: string
  /** The step in which the call was spoilt; none if it never came. */
  hitIn: string
  messages: string[]
  errors: string[]
}

const SETTLE_MS = 8000
/** A spinner may last so long after the fault. */
const LOADER_MS: Record<Kind, number> = { refused: 22_000, gateway: 22_000, silent: 48_000 }
/** A call that isn't answered counts as failed after 10 s; what that does shows a moment later. */
const ECHO_MS: Record<Kind, number> = { refused: 2000, gateway: 2000, silent: 12_500 }
const MODAL_MS = 2500
/** A page behind a message opens by then. */
const PAGE_MS = 20_000
/** Two sound runs of a long page may differ by one line of so many, at its edges: the guide moves with the clock. */
const LINES_PER_DIFFERENCE = 25
/** Only ends a wait without a fault. */
const PATIENCE_MS = 45_000
const MESSAGE =
  /couldn|can[’']t|cannot|didn|wrong|fail|error|available right|no connection|offline|try again|unavailable|sorry|no confirmation|on its way|not the right|n[’']t right/i

/** The time of day, positions and remaining times differ between two runs. */
const normalise = (line: string) => line.replace(/\b\d+ ?(min|sec|s)\b/g, '# $1')
const TIME = String.raw`\d{1,2}:\d\d(:\d\d)?( ?[AP]M)?`
const CLOCK = new RegExp(`^[-–\\s]*${TIME}( ?/ ?${TIME})?$`)
const toLines = (screen: Screen) => screen.lines.map(normalise).filter(line => !CLOCK.test(line))

/** What has to be there again. The player's controls fade. */
const toContent = (screen: Screen) => (screen.screen === 'PlayerScreen' ? [] : toLines(screen))

const subtract = (lines: string[], others: string[]) => {
  const left = [...others]
  return lines.filter(line => {
    const index = left.indexOf(line)
    if (index >= 0) left.splice(index, 1)
    return index < 0
  })
}

const firstLine = (text: string) =>
  text
    .replace(/https?:\S+/g, 'URL')
    .split('\n')[0]
    ?.slice(0, 200) ?? ''

/** An undisturbed run. */
export const observe = async (visit: Visit, journey: Journey): Promise<Baseline> => {
  const steps: string[][] = []
  const usual = new Set<string>()
  let calls: Call[] = []
  await journey.prepare?.(visit)
  visit.network.start()
  for (const step of journey.steps) {
    await step.act(visit)
    let lines: string[] | undefined
    const isDone = await visit.waitUntil(screen => {
      if (!screen) return false
      for (const line of toLines(screen)) usual.add(line)
      return step.isDone(screen, journey.device)
    }, PATIENCE_MS)
    if (!isDone) throw new Error(`"${step.name}" doesn't end: ${JSON.stringify({ ...(await visit.read()), lines: 0 })}`)
    // Late rails and pictures belong to the step.
    for (let seconds = 0; seconds < SETTLE_MS / 1000; seconds++) {
      await pause(1000)
      const screen = await visit.read()
      if (!screen) continue
      for (const line of toLines(screen)) usual.add(line)
      const now = toContent(screen)
      const isStill = lines && now.join('\n') === lines.join('\n')
      lines = now
      if (isStill) break
    }
    const last = await visit.read()
    const lie = last && step.findLie?.(visit, last)
    if (lie) throw new Error(`"${step.name}" ends, but: ${lie}`)
    steps.push(lines ?? [])
    if (steps.length === 1 || !journey.isLookAround) calls = [...visit.network.log]
  }
  await pause(1000)
  return {
    calls: journey.isLookAround ? calls : [...visit.network.log],
    steps,
    usual,
    errors: visit.errors.map(firstLine),
  }
}

/** What two runs have in common. */
export const merge = (one: Baseline, other: Baseline): Baseline => ({
  calls: one.calls.filter(({ id }) => other.calls.some(call => call.id === id)),
  steps: one.steps.map((lines, index) => {
    const rest = subtract(lines, other.steps[index] ?? [])
    return subtract(lines, rest)
  }),
  usual: new Set([...one.usual, ...other.usual]),
  errors: [...one.errors, ...other.errors],
})

const isUsable = (screen?: Screen) => screen !== undefined && !screen.modal && !screen.loader && !screen.isBlank

/** Leaves a message as a viewer would: its first button, then Back, then the next button. */
const leaveMessage = async (visit: Visit): Promise<string | undefined> => {
  /** The message goes at once, unless the application restarts; that takes its time. */
  const hasHelped = async () =>
    (await visit.waitUntil(screen => !screen?.modal, 8000)) && (await visit.waitUntil(isUsable, 60_000))
  if (visit.device === 'tv') {
    for (const keys of [['ok'], ['back'], ['down', 'ok'], ['right', 'ok']]) {
      await visit.press(...keys)
      if (await hasHelped()) return keys.join(' ')
    }
    return undefined
  }
  for (const testId of [/^errorButton-/, 'offlineRetry', 'backButton', 'closeButton', 'confirmButton']) {
    const button = visit.page.getByTestId(testId).filter({ visible: true }).last()
    if (!(await button.isVisible().catch(() => false))) continue
    await button.tap({ timeout: 3000 }).catch(() => {})
    if (await hasHelped()) return String(testId)
  }
  await visit.back()
  return (await hasHelped()) ? 'Back' : undefined
}

const describe = (screen: Screen | undefined) =>
  screen
    ? `${screen.screen}${screen.loader && `, ${screen.loader}`}${screen.modal && `, ${screen.modal}`}, focus "${screen.focus.slice(0, 30)}"${screen.pending.length > 0 ? `, waiting: ${screen.pending.join('; ')}` : ''}`
    : 'no page'

/** The journey with one of its calls spoilt. */
export const judge = async (
  visit: Visit,
  journey: Journey,
  baseline: Baseline,
  fault: Fault,
  takePicture: () => Promise<unknown>,
): Promise<Verdict> => {
  const { network, device } = visit
  const { kind } = fault
  const messages = new Set<string>()
  const missing: string[] = []
  const notes: string[] = []
  let hitIn = ''
  let hitAt: number | undefined
  let hasRepeated = false

  const look = async () => {
    const screen = await visit.read()
    if (network.hitAt) hitAt ??= visit.now
    for (const line of screen ? toLines(screen) : [])
      if (!baseline.usual.has(line) && MESSAGE.test(line)) messages.add(line.slice(0, 160))
    return screen
  }
  const sinceHit = () => (hitAt ? visit.now - hitAt : 0)
  const end = async (outcome: Outcome, detail: string): Promise<Verdict> => ({
    outcome,
    detail,
    hitIn,
    messages: [...messages],
    errors: visit.errors.map(firstLine).filter(error => !baseline.errors.includes(error)),
  })

  type Stop = 'done' | 'modal' | 'loader' | 'blank' | 'missing' | 'nothing'
  const wait = async (step: Step, expected: string[]): Promise<{ stop: Stop; lacks: string[]; screen?: Screen }> => {
    let since = { key: '', at: visit.now }
    const started = visit.now
    while (true) {
      const screen = await look()
      if (network.hitAt && !hitIn) hitIn = step.name
      const isDone = Boolean(screen && step.isDone(screen, device) && (!screen.modal || step.isQuestion))
      const lost = screen && isDone ? subtract(expected, toContent(screen)) : expected
      const lacks = lost.length > Math.floor(expected.length / LINES_PER_DIFFERENCE) ? lost : []
      if (isDone && lacks.length === 0) return { stop: 'done', lacks, ...(screen && { screen }) }
      const key = !screen
        ? 'restart'
        : screen.modal && !isDone
          ? 'modal'
          : isDone
            ? 'missing'
            : screen.loader
              ? 'loader'
              : screen.isBlank
                ? 'blank'
                : 'nothing'
      if (key !== since.key) since = { key, at: visit.now }
      const lasted = visit.now - since.at
      const stop = (stop: Stop) => ({ stop, lacks, ...(screen && { screen }) })
      const hasEchoed = sinceHit() > ECHO_MS[kind] || (!network.hitAt && visit.now - started > PATIENCE_MS)
      // A page that loads on behind the message may yet cover it, or take its keys.
      if (key === 'modal' && lasted > (screen?.loader === 'promotion' ? PAGE_MS : MODAL_MS)) return stop('modal')
      if (key === 'missing' && lasted > SETTLE_MS && (hasEchoed || !network.hitAt)) return stop('missing')
      if (key === 'nothing' && lasted > SETTLE_MS && hasEchoed) return stop('nothing')
      if ((key === 'loader' || key === 'blank' || key === 'restart') && lasted > 15_000)
        if (sinceHit() > LOADER_MS[kind] || visit.now - started > PATIENCE_MS)
          return stop(key === 'restart' ? 'blank' : key)
      await pause(300)
    }
  }

  const leave = async () => {
    const before = await visit.read()
    await visit.back()
    const hasLeft = await visit.waitUntil(
      screen =>
        screen !== undefined &&
        !screen.loader &&
        !screen.modal &&
        (screen.screen !== before?.screen || screen.lines.join() !== before.lines.join()),
      5000,
    )
    return hasLeft ? 'Back leads out' : 'Back has no effect'
  }

  await journey.prepare?.(visit)
  network.start(fault)
  for (const [index, step] of journey.steps.entries()) {
    const isLast = index === journey.steps.length - 1
    const expected = subtract(baseline.steps[index] ?? [], missing)
    let problem = ''
    const from = (await visit.read())?.screen
    const act = () =>
      step.act(visit).catch((error: Error) => {
        problem = ` (${firstLine(error.message)})`
      })
    await act()
    let { stop, lacks, screen } = await wait(step, expected)

    if (stop === 'done' && isLast && network.hitAt) {
      // What a late failure does to a journey that is over.
      await pause(Math.max(0, ECHO_MS[kind] - sinceHit()))
      ;({ stop, lacks, screen } = await wait(step, expected))
    }
    if (stop === 'nothing') {
      await takePicture()
      const place = describe(screen)
      hasRepeated = true
      await act()
      const again = await wait(step, expected)
      if (again.stop === 'nothing') {
        const isElsewhere = problem !== '' || (again.screen !== undefined && again.screen.screen !== from)
        const way = await leave()
        const outcome = isElsewhere ? 'silent' : 'dead'
        return end(
          messages.size > 0 && (isElsewhere || way === 'Back leads out') ? 'told' : outcome,
          `"${step.name}" ${problem ? 'lacks its control' : isElsewhere ? 'ends elsewhere' : 'has no effect'}, twice${problem}: ${place}; ${way}`,
        )
      }
      notes.push(`"${step.name}" had no effect at first: ${place}`)
      ;({ stop, lacks, screen } = again)
    }
    if (stop === 'modal') {
      const place = describe(screen)
      await takePicture()
      const way = await leaveMessage(visit)
      return way
        ? end('told', `${place}; "${way}" leads to ${describe(await look())}`)
        : end('dead', `a message that nothing closes: ${place}`)
    }
    if (stop === 'loader' || stop === 'blank') {
      await takePicture()
      const place = describe(screen)
      return end(
        'dead',
        `${stop} after ${Math.round(sinceHit() / 1000)} s in "${step.name}"${problem}: ${place}; ${await leave()}`,
      )
    }
    if (stop === 'missing') {
      await takePicture()
      missing.push(...lacks)
      notes.push(
        `"${step.name}" lacks ${lacks.length} of ${expected.length}: ${lacks.slice(0, 6).join(' | ').slice(0, 200)}`,
      )
    }
    if (step.findLie) {
      const ask = async () => {
        const last = await look()
        return last && step.findLie?.(visit, last)
      }
      let lie = await ask()
      for (let count = 0; lie && count < 15; count++) {
        await pause(200)
        lie = await ask()
      }
      if (lie) {
        await takePicture()
        return end(messages.size > 0 ? 'told' : 'silent', `"${step.name}": ${lie}`)
      }
    }
  }
  const detail = notes.join('; ')
  if (missing.length > 0) return end(messages.size > 0 ? 'told' : 'silent', detail)
  if (hasRepeated) return end(messages.size > 0 ? 'told' : 'repeated', detail)
  return end('well', detail)
}
