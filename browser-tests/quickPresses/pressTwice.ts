import { expect } from 'vitest'
import { type Application, type Device, type Viewer, waitFor } from '../harness'
import { openHome } from '../profile/profile'

export interface Page {
  name: string
  open(viewer: Viewer): Promise<unknown>
  /**
   * Where two quick presses lead, by the button's test id or text: to the screen that the first press opens, and no
   * further. Where the page itself changes, the focus comes after it.
   */
  buttons: Record<string, string>
}

/** Seconds apart, so that the second press comes before, while and after the page opens. */
const GAPS_MS = [100, 250, 500]

/** One press may send one of them. The second press would pay, take away what the first has added, or try a PIN. */
const CHANGE = /recording\/(add|cancel|delete)|payment-router|householddevice\/delete|ottuser\/logout|pin\/validate/

const find = ({ page }: Viewer, button: string) =>
  page
    .getByTestId(button)
    .or(page.getByText(button, { exact: true }))
    .filter({ visible: true })

/** The page itself times the presses: a busy machine may delay both, but not the second one alone. */
const pressTwice = (viewer: Viewer, device: Device, button: string, gapMs: number) =>
  find(viewer, button).evaluateAll(
    async (elements, { isTV, gapMs }) => {
      const middleOf = (element: Element) => {
        const { left, top, width, height } = element.getBoundingClientRect()
        return [left + width / 2, top + height / 2] as const
      }
      // Of several, the one in front. A page that has just opened takes no touch yet.
      const target = elements.findLast(element => {
        if (isTV) return true
        const hit = document.elementFromPoint(...middleOf(element))
        return hit && (element.contains(hit) || hit.contains(element))
      })
      if (!target) throw new Error('The button is not on the screen')
      const place = middleOf(target)
      const pressOk = () => {
        for (const type of ['keydown', 'keyup'])
          dispatchEvent(new KeyboardEvent(type, { key: 'Enter', code: 'Enter', cancelable: true }))
      }
      const tap = () => {
        const target = document.elementFromPoint(...place)
        if (!target) return
        const [clientX, clientY] = place
        const touch = new Touch({ identifier: 1, target, clientX, clientY, pageX: clientX, pageY: clientY })
        const options = { bubbles: true, cancelable: true }
        target.dispatchEvent(new TouchEvent('touchstart', { ...options, touches: [touch], changedTouches: [touch] }))
        target.dispatchEvent(new TouchEvent('touchend', { ...options, changedTouches: [touch] }))
        target.dispatchEvent(new MouseEvent('click', options))
      }
      if (isTV) {
        const focusable = '[tabindex="0"]'
        const view = target.closest<HTMLElement>(focusable) ?? target.querySelector<HTMLElement>(focusable)
        view?.focus()
        // As if an arrow had led there.
        lumo.focusRegistry.handlePress(true)
      }
      const press = isTV ? pressOk : tap
      press()
      await new Promise(resolve => setTimeout(resolve, gapMs))
      press()
    },
    { isTV: device === 'tv', gapMs },
  )

/** The screen, the focus, and what a second press has typed or paused. */
const readPlace = ({ page }: Viewer) =>
  page.evaluate(() => {
    const { navigationServices, store } = lumo
    const field = document.querySelector<HTMLInputElement>('[data-testid="pinField"]')
    const hasTyped = document.querySelector('[data-testid="pinDot"]') !== null || Boolean(field?.value)
    const focused = document.activeElement
    return [
      navigationServices.getCurrentScreen(),
      focused?.getAttribute('data-testid') ?? focused?.textContent,
      hasTyped && 'with a typed digit',
      store.player.isPaused && 'paused',
    ]
  })

/** Presses all buttons of a page twice, and expects that both presses have led where the table says. */
export const pressAllTwice = async (
  { service }: Application,
  device: Device,
  viewer: Viewer,
  { open, buttons }: Page,
) => {
  for (const [index, [button, expected]] of Object.entries(buttons).entries()) {
    const gapMs = GAPS_MS[index % GAPS_MS.length] ?? 0
    await openHome(viewer)
    await open(viewer)
    await find(viewer, button).first().waitFor()
    await viewer.press()
    const last = service.requests.at(-1)
    await waitFor(() => pressTwice(viewer, device, button, gapMs))
    const expectPlace = async () => {
      const [screen, focus, ...trouble] = await readPlace(viewer)
      const led = [screen, expected.includes(' on ') && `on ${focus}`, ...trouble].filter(Boolean).join(' ')
      expect(`${button}, ${gapMs} ms: ${led}`).toBe(`${button}, ${gapMs} ms: ${expected}`)
    }
    await waitFor(expectPlace)
    // What the second press has begun shows a few frames later.
    await viewer.press()
    await expectPlace()
    const { requests } = service
    const changes = requests
      .slice(requests.lastIndexOf(last as (typeof requests)[0]) + 1)
      .filter(({ action }) => CHANGE.test(action))
    expect(changes.length, `${button}: ${changes.map(({ action }) => action).join()}`).toBeLessThan(2)
  }
}
