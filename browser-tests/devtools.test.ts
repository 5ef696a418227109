import { afterAll, describe, expect, it } from 'vitest'
import { type Device, startApplication, type Viewer } from './harness'

const application = await startApplication()
afterAll(application.close)

const COLUMNS = [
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

const expectFocusOn = ({ page }: Viewer, text: string) =>
  expect.poll(() => page.evaluate(() => document.activeElement?.textContent)).toBe(text)

/** Walks from the list's first button to an entry and opens it. */
const openTool = async (viewer: Viewer, title: string) => {
  const column = COLUMNS.findIndex(titles => titles.includes(title))
  const row = COLUMNS[column]?.indexOf(title) ?? 0
  await expectFocusOn(viewer, 'Switch environment')
  await viewer.press(...Array(column).fill('right'), ...Array(row).fill('down'))
  await expectFocusOn(viewer, title)
  await viewer.press('ok')
  // The list has an entry of the same name, so the list must have gone first.
  await viewer.page.getByText('DevTools', { exact: true }).waitFor({ state: 'hidden' })
  await viewer.page
    .getByText(HEADINGS[title] ?? title, { exact: true })
    .last()
    .waitFor()
}

/** Texts that are wider than their place, and elements that stand out of the window to the side. */
const findCutOff = ({ page }: Viewer) =>
  page.evaluate(() => {
    const isShown = (element: Element) => element.checkVisibility() && element.getBoundingClientRect().width > 0
    return [...document.querySelectorAll('#root [dir], #root [tabindex], #root img, #root svg')]
      .filter(isShown)
      .filter(element => {
        const { left, right } = element.getBoundingClientRect()
        return left < 0 || right > innerWidth + 1 || element.scrollWidth > element.clientWidth + 1
      })
      .map(element => element.textContent || element.tagName)
  })

describe('the developer tools on a television', () => {
  it('open and close each by the remote control', async () => {
    const viewer = await application.open('tv')
    for (const title of COLUMNS.flat()) {
      await openTool(viewer, title)
      expect(await findCutOff(viewer), title).toEqual([])
      await viewer.press('back')
      await expectFocusOn(viewer, 'Switch environment')
    }
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it.each([
    { width: 1280, height: 720 },
    { width: 1920, height: 1080 },
  ])('show the whole list at $width × $height', async viewport => {
    const viewer = await application.open('tv', { viewport })
    await expectFocusOn(viewer, 'Switch environment')
    const lowest = await viewer.page.getByText('Switch performence').boundingBox()
    expect((lowest?.y ?? viewport.height) + (lowest?.height ?? 0)).toBeLessThan(viewport.height)
    expect(await findCutOff(viewer)).toEqual([])
    await viewer.close()
  })

  it('press enabled buttons only', async () => {
    const viewer = await application.open('tv')
    const messages: string[] = []
    viewer.page.on('dialog', dialog => {
      messages.push(dialog.message())
      dialog.accept()
    })
    await openTool(viewer, 'Button')
    await expectFocusOn(viewer, 'Button')
    await viewer.press('ok', 'right')
    await expectFocusOn(viewer, 'Small button')
    await viewer.press('ok')
    // From there the disabled button is the nearest to the left.
    await viewer.press('down', 'left')
    await expectFocusOn(viewer, 'Button')
    await expect.poll(() => messages).toEqual(['Button pressed', 'Button pressed'])
    await viewer.close()
  })

  it('write into a text field and leave it by the arrows', async () => {
    const viewer = await application.open('tv')
    await openTool(viewer, 'Set ZS')
    await expectFocusOn(viewer, 'Set new ZS')
    const field = viewer.page.getByPlaceholder('Your ZS')
    await viewer.press('up')
    await expect.poll(() => field.evaluate(element => element === document.activeElement)).toBe(true)
    await viewer.page.keyboard.type('abc 1')
    expect(await field.inputValue()).toBe('abc 1')
    await viewer.press('down')
    await expectFocusOn(viewer, 'Set new ZS')
    await viewer.close()
  })

  it('swap pictures in place, and put a placeholder where none can be had', async () => {
    const viewer = await application.open('tv')
    const picture = viewer.page.locator('img')
    const read = () =>
      picture.evaluate((image: HTMLImageElement) => [
        image.currentSrc,
        image.complete && getComputedStyle(image).opacity,
      ])
    await openTool(viewer, 'CrossFadeInImage')
    await expect.poll(read).toEqual([expect.stringContaining('first'), '1'])
    await viewer.press('ok')
    await expect.poll(read).toEqual([expect.stringContaining('second'), '1'])

    await viewer.press('back')
    await viewer.page.route('**/pictures/**', route => route.abort())
    await openTool(viewer, 'CrossFadeInImage')
    await expect.poll(() => picture.count()).toBe(0)
    await viewer.close()
  })

  it('make up how a purchase ends until that is removed', async () => {
    const viewer = await application.open('tv')
    const { page } = viewer
    const openStates = async () => {
      await openTool(viewer, 'Mock Data')
      await expectFocusOn(viewer, 'TVOD Purchase Response')
      await viewer.press('ok')
      // The view takes the place of the one that had the focus.
      await expectFocusOn(viewer, 'OK')
    }
    await openStates()
    await page.getByText('Current state: no mock state').waitFor()
    await viewer.press('down', 'ok')
    await page.getByText('Current state: Pending').waitFor()
    await viewer.press('back')

    await openTool(viewer, 'Mock Data')
    await expectFocusOn(viewer, 'TVOD Purchase Response')
    await viewer.press('down', 'down')
    await page.getByText('Remove All MockData').waitFor()
    await viewer.press('ok')
    await openStates()
    await page.getByText('Current state: no mock state').waitFor()
    await viewer.close()
  })

  it('compare two ways of drawing texts', async () => {
    const viewer = await application.open('tv')
    await openTool(viewer, 'Performance')
    await expectFocusOn(viewer, 'Text vs FastText')
    await viewer.press('ok')
    await viewer.page.getByText(/\| Result: \d+ms vs \d+ms \[/).waitFor()
    await viewer.close()
  })

  it('keep a flag, and the environment through a restart', async () => {
    const viewer = await application.open('tv')
    const { page } = viewer
    await openTool(viewer, 'Feature flags static')
    await expectFocusOn(viewer, 'railsShowFocusFrame: false')
    await viewer.press('ok')
    await page.getByText('railsShowFocusFrame: true').waitFor()
    await page.reload()
    await openTool(viewer, 'Feature flags static')
    await page.getByText('railsShowFocusFrame: true').waitFor()
    await viewer.press('back')

    await openTool(viewer, 'Switch environment')
    await expectFocusOn(viewer, 'Fennic_Quelmar_Prod')
    await Promise.all([page.waitForEvent('load'), viewer.press('ok')])
    await openTool(viewer, 'Switch environment')
    await page.getByText('Current environment: Fennic_Quelmar_Prod').waitFor()
    await viewer.press('back')
    await openTool(viewer, 'Feature flags static')
    // All that was stored belonged to the environment before.
    await page.getByText('railsShowFocusFrame: false').waitFor()
    await viewer.close()
  })
})

describe.each<Device>(['phone', 'tablet'])('the developer tools on a %s', device => {
  it('open by touch, and close by their back button', async () => {
    const viewer = await application.open(device, { query: { os: 'ios' } })
    for (const title of COLUMNS.flat()) {
      await viewer.page.getByText(title, { exact: true }).first().tap()
      await viewer.page.getByText('DevTools', { exact: true }).waitFor({ state: 'hidden' })
      expect(await findCutOff(viewer), title).toEqual([])
      await viewer.page.getByText('< Back').last().tap()
      await viewer.page.getByText('DevTools', { exact: true }).waitFor()
    }
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })
})
