import { chromium, type Page } from 'playwright-core'
import { afterAll, describe, expect, it } from 'vitest'
import { bundlePage } from '../scripts/bundlePage'
import { requireChromium } from '../scripts/chromium'
import { startApplication } from './harness'

const readFocus = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const element = document.activeElement
    return (
      element?.getAttribute('data-testid') ?? (element === document.body ? 'nothing' : (element?.textContent ?? ''))
    )
  })

const press = async (page: Page, keys: string): Promise<void> => {
  const names: Record<string, string> = { ok: 'Enter', back: 'Escape' }
  for (const key of keys.split(' ')) {
    await page.keyboard.press(names[key] ?? `Arrow${key[0]?.toUpperCase()}${key.slice(1)}`)
    // The next screen is there and has its focus before a viewer presses again.
    await page.waitForTimeout(100)
  }
}

describe('the focus demos of the developer tools', async () => {
  const application = await startApplication()
  afterAll(application.close)
  const viewer = await application.open('tv')

  // One way through all of them.
  it.each([
    { keys: 'up', focused: 'Switch environment', what: 'starts in the list of tools' },
    { keys: 'right ok', focused: 'Navigate to ScreenWithFocus', what: 'opens the first demo on its default' },
    { keys: 'down ok', focused: 'Go back', what: 'opens a modal on its default' },
    { keys: 'up', focused: '', what: 'wraps to the last element of the modal' },
    { keys: 'down', focused: 'Go back', what: 'wraps back' },
    { keys: 'ok', focused: 'Open modal', what: 'gives the focus back when the modal closes' },
    { keys: 'ok back', focused: 'Open modal', what: 'closes the modal with Back' },
    { keys: 'down ok', focused: "I'm the default", what: 'opens the second demo on its default' },
    { keys: 'up ok down', focused: '', what: 'steps over an element that has been disabled' },
    { keys: 'up ok down', focused: "I'm the default", what: 'finds it again when it is enabled' },
    { keys: 'back', focused: 'Navigate to ScreenWithFocus', what: 'comes back to the element that was left' },
    { keys: 'down down', focused: 'Open modal', what: 'wraps from the last element, so it was the last' },
    { keys: 'back', focused: 'Switch environment', what: 'ends in the list of tools' },
  ])('$keys $what', async ({ keys, focused }) => {
    await press(viewer.page, keys)
    await expect.poll(() => readFocus(viewer.page)).toBe(focused)
    expect(viewer.errors).toEqual([])
  })

  it('moves the highlight of a list one by one and slides it to the end', async () => {
    await press(viewer.page, 'right ok up ok up up')
    const item = (index: number) => viewer.page.getByText(`item ${index}`, { exact: true })
    const readLeft = async (index: number) => Math.round((await item(index).boundingBox())?.x ?? 0)
    const start = await readLeft(0)
    await press(viewer.page, Array(13).fill('right').join(' '))
    await expect.poll(() => readLeft(0)).toBe(start - 13 * 120)
    await press(viewer.page, 'right right right right right right right')
    expect(await readLeft(0)).toBe(start - 13 * 120)
    const border = await item(19).evaluate(text => getComputedStyle(text.parentElement as Element).borderTopWidth)
    expect(border).toBe('5px')
  })
})

describe('the focus', async () => {
  const html = await bundlePage('browser-tests/pages/focusRules.tsx')
  const browser = await chromium.launch({ executablePath: await requireChromium() })
  afterAll(() => browser.close())

  const open = async (): Promise<Page> => {
    const page = await browser.newPage({ viewport: { width: 1280, height: 720 } })
    await page.route('**/*', route => route.fulfill({ contentType: 'text/html', body: html }))
    await page.goto('http://page.invalid/')
    await expect.poll(() => readFocus(page)).toBe('Home')
    return page
  }

  it.each([
    { keys: 'down right ok', focused: 'Three', what: 'goes to the neighbour of a view that is removed' },
    { keys: 'down ok ok ok', focused: 'Home', what: 'goes to the default when a whole row is removed' },
    { keys: 'down down ok', focused: 'Popup', what: 'goes to the neighbour of a view that is disabled' },
    { keys: 'down down right ok up left down right down down', focused: 'Delete', what: 'never leaves a popup' },
    { keys: 'down down right ok down back', focused: 'Popup', what: 'returns from a popup to what opened it' },
    { keys: 'down down right ok down ok back', focused: 'No', what: 'is still in a popup after a screen over it' },
    { keys: 'down down right ok down down ok', focused: 'Dialog', what: 'goes on when a popup deletes what opened it' },
    { keys: 'down down right right ok up left down', focused: 'Fine', what: 'never leaves a dialog in a portal' },
    { keys: 'down down right right ok back', focused: 'Dialog', what: 'returns from a dialog, which Back closes once' },
    { keys: 'down down right right right ok up left ok back', focused: 'Message', what: 'waits under a mere message' },
    { keys: 'down down down down ok up ok back up up', focused: 'Popup', what: 'ignores arrows under an empty modal' },
    { keys: 'down down down back', focused: 'Home', what: 'goes home with Back' },
  ])('$what', async ({ keys, focused }) => {
    const page = await open()
    await press(page, keys)
    await expect.poll(() => readFocus(page)).toBe(focused)
    await page.close()
  })

  it('stays on its item of a list while a screen lies over it, and goes back when the item is deleted', async () => {
    const page = await open()
    const day = page.getByTestId('focusedDay')
    await press(page, 'right right ok right ok back')
    expect(await day.innerText()).toBe('Tuesday')
    await press(page, 'right ok')
    expect(await day.innerText()).toBe('Tuesday')
    await press(page, 'left')
    expect(await day.innerText()).toBe('Monday')
    await page.close()
  })

  it('is not taken by a click beside a popup', async () => {
    const page = await open()
    await press(page, 'down down right ok')
    await page.getByText('Films').click()
    await press(page, 'down')
    await expect.poll(() => readFocus(page)).toBe('No')
    await page.close()
  })

  it('leaves the keys of a text field to the text', async () => {
    const page = await open()
    await press(page, 'down down down')
    await page.keyboard.type('map 12')
    await page.keyboard.press('ArrowLeft')
    await page.keyboard.press('Backspace')
    expect(await page.getByTestId('field').inputValue()).toBe('map 2')
    await press(page, 'down')
    await expect.poll(() => readFocus(page)).toBe('Last')
    await page.close()
  })

  it('repeats a held key calmly', async () => {
    const page = await open()
    const start = Date.now()
    while (Date.now() - start < 1000) {
      await page.keyboard.down('ArrowRight')
      await page.waitForTimeout(30)
    }
    await page.keyboard.up('ArrowRight')
    const count = Number(await page.getByTestId('rightKeys').innerText())
    expect(count).toBeGreaterThanOrEqual(5)
    expect(count).toBeLessThanOrEqual(9)
    await page.close()
  })
})
