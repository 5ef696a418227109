/*
 * Gives the browser tests polling checks against the application's own store, and a way to act out
 * the page's going to the background and coming back.
 */
import { expect } from 'vitest'
import { type Viewer, waitFor } from '../harness'

export const expectPage = ({ page }: Viewer, link: string) =>
  waitFor(async () => expect(await page.evaluate(() => lumo.store.currentPageLink)).toBe(link))

export const expectPlayer = (
  { page }: Viewer,
  state: Partial<Record<'isPlaying' | 'isPlayerVisible' | 'hasSound', boolean>>,
) =>
  waitFor(async () => {
    const player = await page.evaluate(() => {
      const { isPlaying, isPlayerVisible, volume } = lumo.store.player
      return { isPlaying, isPlayerVisible, hasSound: volume > 0 }
    })
    expect(player).toMatchObject(state)
  })

export const setVisibility = ({ page }: Viewer, state: 'hidden' | 'visible') =>
  page.evaluate(state => {
    // An own property hides the document's built-in getter. Being configurable, it can be defined
    // again by the next call.
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)
