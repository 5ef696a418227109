import { afterAll, describe, expect, it } from 'vitest'
import { startApplication, waitFor } from '../harness'
import { COLUMNS, enterDevtools, findCutOff, openDevtools, openTool } from './tools'

const application = await startApplication()
afterAll(application.close)

describe.concurrent('the developer tools on a television', () => {
  it.each([0, 1, 2])('open and close each of column %i by the remote control', async column => {
    const viewer = await openDevtools(application, 'tv')
    for (const title of COLUMNS[column] ?? []) {
      await openTool(viewer, title)
      expect(await findCutOff(viewer), title).toEqual([])
      await viewer.press('back')
      await viewer.expectFocusOn('Switch environment')
    }
    expect(viewer.errors).toEqual([])
    await viewer.close()
  })

  it.each([
    { width: 1280, height: 720 },
    { width: 1920, height: 1080 },
  ])('show the whole list at $width × $height', async viewport => {
    const viewer = await openDevtools(application, 'tv', { viewport })
    await viewer.expectFocusOn('Switch environment')
    const lowest = await viewer.page.getByText('Switch performence').boundingBox()
    expect((lowest?.y ?? viewport.height) + (lowest?.height ?? 0)).toBeLessThan(viewport.height)
    expect(await findCutOff(viewer)).toEqual([])
    await viewer.close()
  })

  it('press enabled buttons only', async () => {
    const viewer = await openDevtools(application, 'tv')
    const messages: string[] = []
    viewer.page.on('dialog', dialog => {
      messages.push(dialog.message())
      dialog.accept()
    })
    await openTool(viewer, 'Button')
    await viewer.expectFocusOn('Button')
    await viewer.press('ok', 'right')
    await viewer.expectFocusOn('Small button')
    await viewer.press('ok')
    // From there the disabled button is the nearest to the left.
    await viewer.press('down', 'left')
    await viewer.expectFocusOn('Button')
    await waitFor(() => expect(messages).toEqual(['Button pressed', 'Button pressed']))
    await viewer.close()
  })

  it('write into a text field and leave it by the arrows', async () => {
    const viewer = await openDevtools(application, 'tv')
    await openTool(viewer, 'Set ZS')
    await viewer.expectFocusOn('Set new ZS')
    const field = viewer.page.getByPlaceholder('Your ZS')
    await viewer.press('up')
    await waitFor(async () => expect(await field.evaluate(element => element === document.activeElement)).toBe(true))
    await viewer.page.keyboard.type('abc 1')
    expect(await field.inputValue()).toBe('abc 1')
    await viewer.press('down')
    await viewer.expectFocusOn('Set new ZS')
    await viewer.close()
  })

  it('swap pictures in place, and put a placeholder where none can be had', async () => {
    const viewer = await openDevtools(application, 'tv')
    // The covered welcome screen keeps its own pictures in the document.
    const picture = viewer.page.locator('img[src*="/pictures/sample-"]')
    const read = () =>
      picture.evaluate((image: HTMLImageElement) => [
        image.currentSrc,
        image.complete && getComputedStyle(image).opacity,
      ])
    await openTool(viewer, 'CrossFadeInImage')
    await waitFor(async () => expect(await read()).toEqual([expect.stringContaining('first'), '1']))
    await viewer.press('ok')
    await waitFor(async () => expect(await read()).toEqual([expect.stringContaining('second'), '1']))

    await viewer.press('back')
    await viewer.page.route('**/pictures/**', route => route.abort())
    await openTool(viewer, 'CrossFadeInImage')
    await waitFor(async () => expect(await picture.count()).toBe(0))
    await viewer.close()
  })

  it('make up how a purchase ends until that is removed', async () => {
    const viewer = await openDevtools(application, 'tv')
    const { page } = viewer
    const openStates = async () => {
      await openTool(viewer, 'Mock Data')
      await viewer.expectFocusOn('TVOD Purchase Response')
      await viewer.press('ok')
      // The view takes the place of the one that had the focus.
      await viewer.expectFocusOn('OK')
    }
    await openStates()
    await page.getByText('Current state: no mock state').waitFor()
    await viewer.press('down', 'ok')
    await page.getByText('Current state: Pending').waitFor()
    await viewer.press('back')

    await openTool(viewer, 'Mock Data')
    await viewer.expectFocusOn('TVOD Purchase Response')
    await viewer.press('down', 'down')
    await page.getByText('Remove All MockData').waitFor()
    await viewer.press('ok')
    await openStates()
    await page.getByText('Current state: no mock state').waitFor()
    await viewer.close()
  })

  it('compare two ways of drawing texts', async () => {
    const viewer = await openDevtools(application, 'tv')
    await openTool(viewer, 'Performance')
    await viewer.expectFocusOn('Text vs FastText')
    await viewer.press('ok')
    await viewer.page.getByText(/\| Result: \d+ms vs \d+ms \[/).waitFor()
    await viewer.close()
  })

  it('keep a flag, and the environment through a restart', async () => {
    const viewer = await openDevtools(application, 'tv')
    const { page } = viewer
    await openTool(viewer, 'Feature flags static')
    await viewer.expectFocusOn('railsShowFocusFrame: false')
    await viewer.press('ok')
    await page.getByText('railsShowFocusFrame: true').waitFor()
    await page.reload()
    await enterDevtools(viewer)
    await openTool(viewer, 'Feature flags static')
    await page.getByText('railsShowFocusFrame: true').waitFor()
    await viewer.press('back')

    await openTool(viewer, 'Switch environment')
    await viewer.expectFocusOn('Fennic_Quelmar_Prod')
    await Promise.all([page.waitForEvent('load'), viewer.press('ok')])
    await enterDevtools(viewer)
    await openTool(viewer, 'Switch environment')
    await page.getByText('Current environment: Fennic_Quelmar_Prod').waitFor()
    await viewer.press('back')
    await openTool(viewer, 'Feature flags static')
    // All that was stored belonged to the environment before.
    await page.getByText('railsShowFocusFrame: false').waitFor()
    await viewer.close()
  })

  it.each([
    { tool: 'Mock Data', button: 'Credit Card', keys: ['down'], next: 'Set' },
    { tool: 'Switch environment', button: 'Set Draft Tree', keys: Array(19).fill('down'), next: 'Select & reload' },
  ])(
    'give the field of "$button" the first focus, and keep it there on Enter',
    async ({ tool, button, keys, next }) => {
      const viewer = await openDevtools(application, 'tv')
      await openTool(viewer, tool)
      await viewer.press(...keys)
      await viewer.expectFocusOn(button)
      await viewer.press('ok', '1', '2', 'ok', '3')
      expect(await viewer.page.locator('input').inputValue()).toBe('123')
      await viewer.press('down')
      await viewer.expectFocusOn(next)
      await viewer.close()
    },
  )

  it('refuse a negative live timeout', async () => {
    const viewer = await openDevtools(application, 'tv')
    await openTool(viewer, 'Live resume timeout')
    const field = viewer.page.locator('input')
    await field.fill('5')
    await field.fill('-7')
    await viewer.page.getByText('Settt').click()
    await openTool(viewer, 'Live resume timeout')
    await viewer.page.getByText('Current live timeout (min): 5', { exact: true }).waitFor()
    await viewer.close()
  })
})
