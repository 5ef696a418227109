/*
 * Leads one viewer through a fixed list of screens and collects what doesn't open, stays covered
 * or shows an error. A step's opening runs while the screen is watched for its content or for a
 * new error. Then the walk goes back to the home page, except after the search, whose results the
 * details step needs. When there is no way back the walk ends, because the later steps start from
 * home.
 */
import { setTimeout as pause } from 'node:timers/promises'
import type { Screen } from '../../browser-tests/faults/readScreen'
import type { Visit } from '../../browser-tests/faults/Visit'

interface Step {
  name: string
  /** Not every operator has a channel on the first page, or a search. */
  isOffered?(visit: Visit): Promise<boolean>
  open(visit: Visit): Promise<unknown>
  isThere(screen: Screen): boolean
}

const STEP_MS = 25_000
const BACK_MS = 5000
const SECTION_MS = 4000
const MAX_SECTIONS = 10

/**
 * Counts lines such as "card 3" or "Channel 12": the word has to begin the line, with one space
 * and a digit after it.
 */
const countCards = ({ lines }: Screen) => lines.filter(line => /^(card|\w*hannel) \d/.test(line)).length
const isCalm = (screen: Screen) => !screen.loader && !screen.modal && !screen.isBlank

/** By the way that a viewer has, or by the route where the operator offers none. */
const openPage =
  (key: string, tab: string, route: 'EPGScreen' | 'SearchScreen' | 'ProfileScreen') => async (visit: Visit) => {
    // With an empty key, as the profile step passes, a television skips this line and takes the
    // route, since the tab is tapped on a phone alone.
    if (visit.device === 'tv' && key) return visit.press(key)
    const button = visit.page.getByTestId(tab).filter({ visible: true }).last()
    if (visit.device === 'phone' && (await button.isVisible())) return button.tap()
    return visit.page.evaluate(route => lumo.navigationServices.navigate(route), route)
  }

const STEPS: Step[] = [
  {
    name: 'home',
    // Nothing to open: the walk has to begin on the home page.
    open: async () => {},
    isThere: screen => screen.screen === 'BaseScreen' && countCards(screen) > 1,
  },
  {
    name: 'player',
    isOffered: ({ page }) => page.getByTestId('maxiPlay').isVisible(),
    open: visit => visit.choose('maxiPlay'),
    isThere: screen => screen.screen === 'PlayerScreen' && screen.isPlaying,
  },
  {
    name: 'guide',
    open: openPage('g', 'BottomMenu_Guide', 'EPGScreen'),
    isThere: screen => screen.screen === 'EPGScreen' && countCards(screen) > 1,
  },
  {
    name: 'search',
    open: async visit => {
      await openPage('s', 'BottomMenu_Search', 'SearchScreen')(visit)
      const { page, device } = visit
      if (device === 'phone') return page.getByTestId('searchField').fill('glass')
      for (const letter of 'glass') await page.getByTestId(`searchKey-${letter}`).click()
    },
    isThere: screen => screen.screen === 'SearchScreen' && screen.lines.includes('The Glass Harbour'),
  },
  {
    name: 'details',
    // The search step leaves its screen open for this one. If that screen never came, the details
    // count as not offered.
    isOffered: async visit => (await visit.read())?.screen === 'SearchScreen',
    open: async visit => {
      const { page, device } = visit
      if (device === 'phone') return page.getByText('The Glass Harbour', { exact: true }).first().tap()
      const card = page.getByTestId('focusedGridCard')
      // Moves the focus from the letters towards the results, ten presses at most.
      for (let count = 0; count < 10 && !(await card.isVisible()); count++) await visit.press('right')
      return visit.press('ok')
    },
    isThere: screen => screen.screen === 'DetailsScreen' && screen.buttons.length > 0,
  },
  {
    name: 'recordings',
    open: ({ page }) =>
      page.evaluate(() => lumo.navigationServices.navigate('RecordingsScreen', { link: 'recordings_page' })),
    isThere: screen => screen.screen === 'RecordingsScreen' && countCards(screen) > 0,
  },
  {
    name: 'profile',
    open: async visit => {
      await openPage('', 'headerProfile', 'ProfileScreen')(visit)
      if (visit.device === 'phone') return
      // Each section opens as the focus passes it.
      await visit.waitUntil(screen => screen?.screen === 'ProfileScreen' && isCalm(screen), SECTION_MS)
      await visit.press('left')
      for (let section = 0; section < MAX_SECTIONS; section++) {
        await visit.press('down')
        // 4000 / 10 gives a section 400 ms before the focus moves on.
        await pause(SECTION_MS / MAX_SECTIONS)
      }
    },
    isThere: screen => screen.screen === 'ProfileScreen' && screen.lines.length > 4,
  },
]

const describe = (screen: Screen | undefined) =>
  screen
    ? [screen.screen, screen.loader, screen.modal, screen.isBlank && 'blank', `${countCards(screen)} cards`]
        .filter(Boolean)
        .join(', ')
    : 'no page'

/** Closes messages, and goes back until the home page is in front. */
const goHome = async (visit: Visit) => {
  // Looks before it acts, so a viewer who is already home presses nothing. One round leaves one
  // message or page.
  for (let count = 0; count < 8; count++) {
    const screen = await visit.read()
    if (screen?.screen === 'BaseScreen' && isCalm(screen)) return true
    const button = visit.page
      .getByTestId(/^errorButton-|^player-back$/)
      .filter({ visible: true })
      .last()
    if (screen?.modal && visit.device === 'tv') await visit.press('ok')
    else if (visit.device === 'phone' && (await button.isVisible())) await button.tap({ force: true }).catch(() => {})
    else await visit.back()
    // The result isn't used: if nothing has changed after 2500 ms, the next round reads the screen
    // again and makes another attempt.
    await visit.waitUntil(next => next !== undefined && isCalm(next) && next.screen !== screen?.screen, BACK_MS / 2)
  }
  return false
}

export interface Finding {
  step: string
  /** `told`: a message that can be left. */
  kind: 'told' | 'broken'
  text: string
}

/** Goes through the application as a viewer does, and tells what isn't as it should be. */
export const walk = async (visit: Visit, takePicture: (step: string) => Promise<unknown>): Promise<Finding[]> => {
  const findings: Finding[] = []
  for (const { name, isOffered, open, isThere } of STEPS) {
    if (isOffered && !(await isOffered(visit))) {
      findings.push({ step: name, kind: 'told', text: 'not offered' })
      continue
    }
    // A message stays for a while.
    const told = (await visit.read())?.errors.length ?? 0
    let problem = ''
    let hasOpened = false
    // Not awaited here, so that a message is noticed while the opening still waits for its
    // control. A failure is kept as a short text, and the later await can't throw.
    const opening = open(visit)
      .catch((error: Error) => {
        problem = error.message.split('\n')[0]?.slice(0, 120) ?? ''
      })
      .finally(() => {
        hasOpened = true
      })
    const isDone = (screen?: Screen) => screen !== undefined && isCalm(screen) && isThere(screen)
    // Compares with the count from before the opening: with one old message still showing, it
    // takes two.
    const isTold = (screen?: Screen) => (screen?.errors.length ?? 0) > told
    // A message goes by itself, and may be gone when a control that never comes has been waited for.
    const hasEnded = await visit.waitUntil(screen => isTold(screen) || (hasOpened && isDone(screen)), STEP_MS)
    const screen = await visit.read()
    // Judges a fresh reading, so a page that came and went again is also a finding.
    if (!hasEnded || !isDone(screen)) {
      await takePicture(name)
      const kind = screen && isTold(screen) ? 'told' : 'broken'
      findings.push({
        step: name,
        kind,
        text: [describe(screen), screen?.errors.join(), problem].filter(Boolean).join(': '),
      })
    }
    // After a message or a timeout the opening may still be pressing keys, which would mix with
    // those that lead home.
    await opening
    // The details open from the results.
    if (name === 'search') continue
    if (!(await goHome(visit))) {
      await takePicture(`${name}-back`)
      findings.push({ step: name, kind: 'broken', text: `no way back: ${describe(await visit.read())}` })
      break
    }
    await pause(200)
  }
  // The set reports an error that came several times once.
  for (const error of new Set(visit.errors))
    findings.push({ step: 'console', kind: 'broken', text: error.slice(0, 300) })
  return findings
}
