import { afterAll, describe, expect, it } from 'vitest'
import { openDevtools } from '../devtools/tools'
import { startApplication } from '../harness'

const application = await startApplication()
afterAll(application.close)

describe('the focus demos of the developer tools', async () => {
  const viewer = await openDevtools(application, 'tv')
  await viewer.expectFocusOn('Switch environment')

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
    await viewer.press(...keys.split(' '))
    await viewer.expectFocusOn(focused)
    expect(viewer.errors).toEqual([])
  })

  it('moves the highlight of a list one by one and slides it to the end', async () => {
    await viewer.press('right', 'ok', 'up', 'ok', 'up', 'up')
    const item = (index: number) => viewer.page.getByText(`item ${index}`, { exact: true })
    const readLeft = async (index: number) => Math.round((await item(index).boundingBox())?.x ?? 0)
    const start = await readLeft(0)
    await viewer.press(...Array(13).fill('right'))
    await expect.poll(() => readLeft(0)).toBe(start - 13 * 120)
    await viewer.press('right', 'right', 'right', 'right', 'right', 'right', 'right')
    expect(await readLeft(0)).toBe(start - 13 * 120)
    const border = await item(19).evaluate(text => getComputedStyle(text.parentElement as Element).borderTopWidth)
    expect(border).toBe('5px')
  })
})
