import type { Page } from 'playwright-core'
import { afterAll, describe, expect, it } from 'vitest'
import { openDevtools, openTool } from '../devtools/tools'
import { startApplication } from '../harness'

const application = await startApplication()
afterAll(application.close)

const FIRST_ENVIRONMENT = 'Fennic_Quelmar_Prod'

/** Presses keys inside the page, one per frame: faster than any scroll, on any machine. */
const pressQuickly = (page: Page, keys: string[]) =>
  page.evaluate(async keys => {
    for (const key of keys) {
      for (const type of ['keydown', 'keyup']) dispatchEvent(new KeyboardEvent(type, { key, code: key }))
      await new Promise(requestAnimationFrame)
    }
  }, keys)

/** Whether the focused element is wholly inside the window once it has stopped moving. */
const isFocusInSight = (page: Page) =>
  page.evaluate(async () => {
    const read = () => document.activeElement?.getBoundingClientRect() ?? new DOMRect()
    for (let still = 0; still < 10; ) {
      const { top } = read()
      await new Promise(requestAnimationFrame)
      still = read().top === top ? still + 1 : 0
    }
    return read().top >= 0 && read().bottom <= innerHeight
  })

describe.concurrent('a long column', () => {
  it("isn't scrolled by an arrow that comes before its first layout", async () => {
    const viewer = await openDevtools(application, 'tv')
    await viewer.expectFocusOn('Switch environment')
    // A mutation observer runs after React's commit and before the browser's layout.
    await viewer.page.evaluate(firstButton => {
      const observer = new MutationObserver(() => {
        if (!document.body.textContent.includes(firstButton)) return
        observer.disconnect()
        for (const type of ['keydown', 'keyup', 'keydown', 'keyup']) {
          dispatchEvent(new KeyboardEvent(type, { key: 'ArrowDown', code: 'ArrowDown' }))
        }
      })
      observer.observe(document.body, { subtree: true, childList: true })
    }, FIRST_ENVIRONMENT)
    await viewer.press('ok')
    await viewer.expectFocusOn(FIRST_ENVIRONMENT)
    expect(await isFocusInSight(viewer.page)).toBe(true)
    await expect(
      viewer.page
        .getByText(/^Current environment/)
        .boundingBox()
        .then(box => box?.y),
    ).resolves.toBeGreaterThan(0)
    await viewer.close()
  })

  it.each([
    { next: 'right, where there is nothing', keys: ['ArrowRight'], focused: 'Set Draft Tree' },
    { next: 'as many up', keys: Array(19).fill('ArrowUp'), focused: FIRST_ENVIRONMENT },
  ])('follows 19 quick presses down and $next', async ({ keys, focused }) => {
    const viewer = await openDevtools(application, 'tv')
    await openTool(viewer, 'Switch environment')
    await viewer.expectFocusOn(FIRST_ENVIRONMENT)
    await pressQuickly(viewer.page, [...Array(19).fill('ArrowDown'), ...keys])
    await viewer.expectFocusOn(focused)
    expect(await isFocusInSight(viewer.page)).toBe(true)
    await viewer.close()
  })
})
