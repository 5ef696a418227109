import { setTimeout as pause } from 'node:timers/promises'
import type { Screen } from '../../browser-tests/faults/readScreen'
import type { Visit } from '../../browser-tests/faults/Visit'

export interface Step {
  name: string
  act(visit: Visit): Promise<unknown>
  isDone(screen: Screen, visit: Visit): boolean | Promise<boolean>
  /** Its picture is timed, from the key or the tap. */
  hasPicture?: boolean
}

export interface StepResult {
  name: string
  isDone: boolean
  seconds: number
  /** Milliseconds until the first frame of the picture that the step asks for. */
  pictureMs?: number | undefined
  /** Where it has ended instead. */
  end: string
}

/** Something to read about a step. */
export interface Note {
  step: string
  text: string
}

export interface Evening {
  steps: StepResult[]
  /** What has covered the application. */
  messages: Note[]
}

/** In the plan of the household. */
const FILM = 'Big Top, Small Town'
/** Two time limits of a call, and what follows. */
const STEP_MS = 30_000
const CLOSE_MS = 3000
/** A viewer looks at a picture or a page for a moment. */
const LOOK_MS = 700

/** Runs in the page. Every load of a stream is noted with its first frame, and the key or tap before it. */
export const timePictures = () => {
  const times: { pressed: number; frame: number | undefined } = { pressed: 0, frame: undefined }
  Object.assign(globalThis, { pictureTimes: times })
  for (const type of ['keydown', 'pointerdown'])
    addEventListener(
      type,
      ({ timeStamp }) => {
        times.pressed = timeStamp
        times.frame = undefined
      },
      { capture: true },
    )
  // Events of media don't bubble, but they can be captured.
  const noteFrame = ({ target }: Event) => {
    if (!(target instanceof HTMLVideoElement)) return
    times.frame = undefined
    target.requestVideoFrameCallback(() => {
      times.frame = performance.now()
    })
  }
  document.addEventListener('loadedmetadata', noteFrame, { capture: true })
}

const readPictureMs = ({ page }: Visit) =>
  page.evaluate<number | undefined>('pictureTimes.frame && pictureTimes.frame - pictureTimes.pressed')

const hasCards = ({ lines }: Screen) => lines.filter(line => line.startsWith('card ')).length > 2
export const isHome = (screen: Screen) =>
  screen.screen === 'BaseScreen' && !screen.loader && screen.isPlaying && hasCards(screen)
const plays = (playMode: string) => (screen: Screen) =>
  screen.screen === 'PlayerScreen' && screen.isPlaying && screen.playMode === playMode

const readGuide = ({ page }: Visit) =>
  page.evaluate(() => {
    const { currentChannel, currentDayIndex } = lumo.store.epg
    return `${currentChannel?.channelNumber} ${currentDayIndex}`
  })

const goHome = async (visit: Visit) => {
  if (visit.device === 'tv') return visit.press('m')
  for (let count = 0; count < 4 && (await visit.read())?.screen !== 'BaseScreen'; count++) {
    const back = visit.page.getByTestId('player-back')
    // A message may cover it meanwhile.
    if (await back.isVisible()) await back.tap({ force: true, timeout: CLOSE_MS }).catch(() => {})
    else await visit.back()
    await visit.waitUntil(screen => screen?.screen === 'BaseScreen', 1500)
  }
}

const openChannel = (card: number) => async (visit: Visit) => {
  if (visit.device === 'tv') return visit.press('down', ...Array<string>(card).fill('right'), 'ok')
  await goHome(visit)
  await visit.page.getByTestId('rail').first().getByTestId('card').nth(card).tap()
}

const zap = (name: string, card: number): Step => {
  let before = 0
  return {
    name,
    hasPicture: true,
    act: async visit => {
      before = (await visit.read())?.channel ?? 0
      await (visit.device === 'tv' ? visit.press('PageUp') : openChannel(card)(visit))
    },
    isDone: screen => plays('LIVE')(screen) && screen.channel !== before,
  }
}

/** What a viewer does in an evening: a channel, zaps, the guide, a film, and the home page again. */
export const buildEvening = (): Step[] => {
  let guide = ''
  return [
    {
      name: 'channel',
      hasPicture: true,
      act: openChannel(1),
      isDone: screen => plays('LIVE')(screen) && screen.channel !== 1,
    },
    zap('zap', 2),
    zap('zap 2', 3),
    zap('zap 3', 1),
    {
      name: 'guide',
      act: async visit => {
        if (visit.device === 'tv') return visit.press('g')
        await goHome(visit)
        await visit.page.getByTestId('BottomMenu_Guide').tap()
      },
      isDone: async (screen, { page }) =>
        screen.screen === 'EPGScreen' && !screen.loader && (await page.getByTestId('epgProgram').count()) > 3,
    },
    {
      name: 'guide’s keys',
      act: async visit => {
        guide = await readGuide(visit)
        if (visit.device === 'tv') return visit.press('up')
        await visit.page.getByTestId('epgDays').getByText('Tomorrow').tap()
      },
      isDone: async (_, visit) => (await readGuide(visit)) !== guide,
    },
    {
      name: 'details',
      act: async visit => {
        await goHome(visit)
        await visit.waitUntil(screen => screen?.screen === 'BaseScreen', CLOSE_MS)
        await visit.page.evaluate(title => {
          const cards = lumo.appStore.rootStore?.homePage?.rails.flatMap(({ items }): unknown[] => [...items]) ?? []
          const initialAsset = cards.find(card => Object(card).data?.title === title)
          if (!initialAsset) throw new Error(`No card of “${title}”`)
          lumo.goToDetailsScreen({ initialAsset, context: 'collection' })
        }, FILM)
      },
      isDone: ({ screen, buttons, loader }) =>
        screen === 'DetailsScreen' && !loader && buttons.includes('detailsScreen-watch'),
    },
    {
      name: 'film',
      hasPicture: true,
      act: visit => visit.choose('detailsScreen-watch'),
      isDone: screen => plays('VOD')(screen) && screen.title === FILM,
    },
    { name: 'home', act: goHome, isDone: isHome },
  ]
}

const readMessage = async ({ page }: Visit, { lines }: Screen) => {
  const texts = await page
    .getByTestId('errorModal')
    .last()
    .innerText({ timeout: 2000 })
    .then(text => text.split('\n').filter(Boolean))
    .catch(() => lines)
  return texts.slice(0, 2).join(' ')
}

/** For the log. */
export const describe = async (visit: Visit) => {
  const screen = await visit.read()
  if (!screen) return 'no page'
  const { modal, isBlank, isPlaying, buttons, errors } = screen
  return [
    screen.screen,
    screen.loader,
    modal && `“${await readMessage(visit, screen)}”`,
    isBlank && 'blank',
    screen.screen === 'BaseScreen' && !hasCards(screen) && 'no cards',
    !isPlaying && 'no picture',
    ...buttons,
    ...errors,
  ]
    .filter(Boolean)
    .join(', ')
}

/** The player's own message stands where its picture would be. Any other covers what still works. */
const isBlocking = ({ modal, screen, errors }: Screen) =>
  modal !== '' &&
  (screen !== 'PlayerScreen' || modal !== 'errorModal' || errors.some(type => /^(Offline|Critical)$/.test(type)))

const isFree = (screen?: Screen) => screen !== undefined && !isBlocking(screen)

const pressItsButton = async ({ device, press, page }: Visit) => {
  if (device === 'tv') return press('ok')
  const button = page.getByTestId(/^errorButton-/).last()
  await button.tap({ timeout: CLOSE_MS }).catch(() => {})
}

const runStep = async (visit: Visit, step: Step, messages: Note[]): Promise<StepResult> => {
  const start = performance.now()
  let hasActed = false
  let problem = ''
  const acting = step
    .act(visit)
    .catch((error: Error) => {
      problem = error.message.split('\n')[0] ?? ''
    })
    .finally(() => {
      hasActed = true
    })

  let isDone = false
  let isAnswered = false
  for (; !isDone && performance.now() - start < STEP_MS; await pause(100)) {
    const screen = await visit.read()
    if (!screen) continue
    if (isBlocking(screen)) {
      // It has come back: the application is blocked.
      if (isAnswered) break
      messages.push({ step: step.name, text: await readMessage(visit, screen) })
      if (await visit.waitUntil(isFree, CLOSE_MS)) continue
      await pressItsButton(visit)
      isAnswered = true
      await visit.waitUntil(isFree, CLOSE_MS)
      continue
    }
    if (!hasActed) continue
    // The player has given up, and offers to try again.
    if (problem || screen.modal) break
    isDone = await Promise.resolve(step.isDone(screen, visit)).catch(() => false)
  }
  const seconds = (performance.now() - start) / 1000
  await acting
  const pictureMs = isDone && step.hasPicture ? await readPictureMs(visit).catch(() => undefined) : undefined
  const end = isDone ? '' : [await describe(visit), problem].filter(Boolean).join(': ')
  return { name: step.name, isDone, seconds, pictureMs, end }
}

/** Goes on after a step that leads nowhere, as a viewer would. */
export const runSteps = async (visit: Visit, steps: Step[]): Promise<Evening> => {
  const results: StepResult[] = []
  const messages: Note[] = []
  for (const step of steps) {
    results.push(await runStep(visit, step, messages))
    await pause(LOOK_MS)
  }
  return { steps: results, messages }
}
