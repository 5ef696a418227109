import { afterAll, describe, expect, it } from 'vitest'
import { startApplication, waitFor } from '../harness'

const application = await startApplication()
afterAll(application.close)

const open = async () => {
  const viewer = await application.open('tv', { testPage: 'focusRules' })
  await viewer.expectFocusOn('Home')
  return viewer
}

describe.concurrent('the focus', () => {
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
    const viewer = await open()
    await viewer.press(...keys.split(' '))
    await viewer.expectFocusOn(focused)
    await viewer.close()
  })

  it('stays on its item of a list while a screen lies over it, and goes back when the item is deleted', async () => {
    const viewer = await open()
    const day = viewer.page.getByTestId('focusedDay')
    await viewer.press('right', 'right', 'ok', 'right', 'ok', 'back')
    expect(await day.innerText()).toBe('Tuesday')
    await viewer.press('right', 'ok')
    expect(await day.innerText()).toBe('Tuesday')
    await viewer.press('left')
    expect(await day.innerText()).toBe('Monday')
    await viewer.close()
  })

  it('is not taken by a click beside a popup', async () => {
    const viewer = await open()
    await viewer.press('down', 'down', 'right', 'ok')
    await viewer.page.getByText('Films').click()
    await viewer.press('down')
    await viewer.expectFocusOn('No')
    await viewer.close()
  })

  it('leaves the keys of a text field to the text', async () => {
    const viewer = await open()
    await viewer.press('down', 'down', 'down')
    await viewer.page.keyboard.type('map 12')
    await viewer.page.keyboard.press('ArrowLeft')
    await viewer.page.keyboard.press('Backspace')
    expect(await viewer.page.getByTestId('field').inputValue()).toBe('map 2')
    await viewer.press('down')
    await viewer.expectFocusOn('Last')
    await viewer.close()
  })

  it("makes an arrow's own move before the one that a key handler asks for, as devices do", async () => {
    const viewer = await open()
    await viewer.press('right', 'right', 'right', 'left')
    await viewer.expectFocusOn('Home')
    expect(await viewer.page.getByTestId('menuFocus').innerText()).toBe('Home Films Days Jump Days Home')
    await viewer.close()
  })

  it('repeats a held key every 125 ms at most', async () => {
    const viewer = await open()
    await viewer.page.evaluate(() => {
      for (let time = 0; time < 1000; time += 25) {
        performance.now = () => time
        dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowRight', code: 'ArrowRight', repeat: time > 0 }))
      }
    })
    await waitFor(async () => expect(await viewer.page.getByTestId('rightKeys').innerText()).toBe('8'))
    await viewer.close()
  })
})
