import type { Application, Device, OpenOptions, Viewer } from '../harness'

/** Goes from the welcome screen, where a start without an account ends, to the list of tools. */
export const enterDevtools = async (viewer: Viewer) => {
  await viewer.expectScreen('AuthenticateScreen')
  await viewer.navigate('DevtoolsScreen')
}

export const openDevtools = async (application: Application, device: Device, options?: OpenOptions) => {
  const viewer = await application.open(device, options)
  await enterDevtools(viewer)
  return viewer
}

export const COLUMNS = [
  [
    'Switch environment',
    'Switch MAC address',
    'Set ZS',
    'Clear local storage + restart',
    'Live resume timeout',
    'Device/app info',
    'Logs',
    'DMS Viewer',
    'LD Viewer',
    'Switch performence',
  ],
  [
    'Focus management',
    'Performance',
    'Native player',
    'Empty devtools',
    'Notifications',
    'Feature flags static',
    'Mock Data',
    'Network debug',
  ],
  [
    'Player',
    'Button',
    'TextInput + Keyboard',
    'CrossFadeInImage',
    'QRCode',
    'EnterPinPopup',
    'AgeRestrictionSelect',
    'Icons',
  ],
]
const HEADINGS: Record<string, string> = { 'Focus management': 'ScreenWithFocusHistory' }

/** Walks from the list's first button to an entry and opens it. */
export const openTool = async (viewer: Viewer, title: string) => {
  const column = COLUMNS.findIndex(titles => titles.includes(title))
  const row = COLUMNS[column]?.indexOf(title) ?? 0
  await viewer.expectFocusOn('Switch environment')
  await viewer.press(...Array(column).fill('right'), ...Array(row).fill('down'))
  await viewer.expectFocusOn(title)
  await viewer.press('ok')
  // The list has an entry of the same name, so the list must have gone first.
  await viewer.page.getByText('DevTools', { exact: true }).waitFor({ state: 'hidden' })
  await viewer.page
    .getByText(HEADINGS[title] ?? title, { exact: true })
    .last()
    .waitFor()
}

/** Finds clipped texts, and elements that overflow the window sideways. */
export const findCutOff = ({ page }: Viewer) =>
  page.evaluate(() => {
    const isShown = (element: Element) => element.checkVisibility() && element.getBoundingClientRect().width > 0
    return [...document.querySelectorAll('#root [dir], #root [tabindex], #root img, #root svg')]
      .filter(isShown)
      .filter(element => {
        const { left, right } = element.getBoundingClientRect()
        // A button takes touches up to 5 pixels beside it.
        return left < 0 || right > innerWidth + 1 || element.scrollWidth > element.clientWidth + 6
      })
      .map(element => element.textContent || element.tagName)
  })
