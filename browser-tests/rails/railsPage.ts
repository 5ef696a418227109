import type { Page } from 'playwright-core'
import { waitFor } from '../harness'

/** The fields of React's fibers that tell what a commit has rendered. */
interface Fiber {
  child: Fiber | null
  sibling: Fiber | null
  alternate: Fiber | null
  flags: number
  memoizedProps: { isFocus?: boolean } | null
}

declare global {
  /** Counts the television cards that React renders, while it is set. */
  var cardRenders: { updated: number; mounted: number } | undefined
}

/** React reports its commits to this hook, in release builds too. It must be there before the page loads. */
export const RENDER_COUNTER = `globalThis.__name ??= fn => fn; (${() => {
  const PERFORMED_WORK = 1
  const count = (first: Fiber | null, renders: NonNullable<typeof cardRenders>) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      const isCard = fiber.memoizedProps?.isFocus !== undefined && 'railType' in fiber.memoizedProps
      if (isCard && fiber.flags & PERFORMED_WORK) renders[fiber.alternate ? 'updated' : 'mounted']++
      if (!isCard && fiber.child !== fiber.alternate?.child) count(fiber.child, renders)
    }
  }
  const onCommitFiberRoot = (_: number, root: { current: Fiber }) => {
    if (globalThis.cardRenders) count(root.current, globalThis.cardRenders)
  }
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  })
}})()`

/** Needs `RENDER_COUNTER` in the page. */
export const countCardRenders = async (page: Page, act: () => Promise<unknown>) => {
  await page.evaluate(() => {
    globalThis.cardRenders = { updated: 0, mounted: 0 }
  })
  await act()
  return page.evaluate(() => {
    const renders = { updated: 0, mounted: 0, ...globalThis.cardRenders }
    globalThis.cardRenders = undefined
    return renders
  })
}

export const findRail = (page: Page, title: string) =>
  page.getByTestId('rail').filter({ has: page.getByText(title, { exact: true }) })

/**
 * Runs in the page: the title of the rail with the focus, unless it is the last one's. If it were a text, `waitForFunction`
 * could look only once, because the page forbids code from texts.
 */
const findFocusedRail = (last: string) => {
  const title = document.querySelector('[data-testid=focusedCard]')?.closest('[data-testid=rail]')
    ?.firstChild?.textContent
  return title !== last && title
}

/** Presses down until the rail with this title has the focus. */
export const goDownToRail = async (page: Page, title: string): Promise<void> => {
  await page.getByTestId('rail').first().waitFor()
  // An arrow that comes before the page's first focus only places that.
  await page.waitForFunction(() => document.activeElement !== document.body)
  let rail = String(await page.evaluate(findFocusedRail, ''))
  while (rail !== title) {
    // Pressed again if nothing moves: a rail below that is still loading can't take the focus yet.
    rail = await waitFor(async () => {
      await page.keyboard.press('ArrowDown')
      return String(await (await page.waitForFunction(findFocusedRail, rail, { timeout: 5000 })).jsonValue())
    })
  }
}

/** The focused card's position in its rail, told by where it lies in the sliding row. */
export const readFocusedIndex = (page: Page): Promise<number> =>
  page.getByTestId('focusedCard').evaluate((card: HTMLElement) => {
    const { width, marginRight } = getComputedStyle(card)
    return Math.round(card.offsetLeft / (Number.parseFloat(width) + Number.parseFloat(marginRight)))
  })
