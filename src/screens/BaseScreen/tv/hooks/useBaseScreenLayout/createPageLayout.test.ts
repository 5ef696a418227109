/*
 * Checks the arithmetic of the page's column without rendering: createPage feeds heights into
 * createPageLayout and keeps the last offset that it sent to moveTo. The tests focus a rail,
 * change the page around it and read that offset back in design-grid units. The expected numbers
 * rest on a resting height of 230 and a screen height of 1080.
 */
import type { LayoutChangeEvent } from 'react-native'
import { describe, expect, it } from 'vitest'
import { dip } from '@/platform/device'
import { createPageLayout } from './createPageLayout'

/** Heights and offsets are on the design grid. A height of 0 is an empty rail. */
const createPage = (header: number, rails: number[], withMaxi = false) => {
  let offset = 0
  const layout = createPageLayout({
    hasMaxi: () => withMaxi,
    moveTo: next => {
      offset = next
    },
  })
  const setHeader = (height: number) =>
    layout.onHeaderLayout({ nativeEvent: { layout: { height: dip(height) } } } as LayoutChangeEvent)
  setHeader(header)
  // An empty rail still registers with a height of 500, so a test fails if the sum ignores
  // isEmpty. Doubled positions leave odd numbers free for a rail that arrives later between two
  // others.
  for (const [row, height] of rails.entries()) layout.registerItem(dip(height || 500), height === 0, row * 2)
  return { ...layout, setHeader, readOffset: () => Math.round(offset / dip(1)) }
}

describe('the page layout', () => {
  // The second rail gets 230 - 110 - 500 = -380. The third would get -880, but the page's end
  // stops it at 1080 - 110 - 1500 = -530. With a header of 600 and one rail of 300, the 480 left
  // exceeds the rails, so the limit is -300 and not -370.
  it.each([
    { when: 'the top rail stays at the top', header: 110, rails: [500, 500, 500], focus: 0, offset: 0 },
    { when: 'so does the first rail with cards', header: 110, rails: [0, 500, 500], focus: 1, offset: 0 },
    { when: 'the second rail rises to its place', header: 110, rails: [500, 500, 500], focus: 1, offset: -380 },
    { when: 'empty rails take no room', header: 110, rails: [500, 0, 500, 500], focus: 2, offset: -380 },
    { when: 'the page ends at the screen’s edge', header: 110, rails: [500, 500, 500], focus: 2, offset: -530 },
    { when: 'the inline player makes way', header: 600, rails: [500, 500], focus: 0, withMaxi: true, offset: -370 },
    { when: 'a short page moves by its rails', header: 600, rails: [300], focus: 0, withMaxi: true, offset: -300 },
  ])('$when', ({ header, rails, focus, withMaxi, offset }) => {
    const page = createPage(header, rails, withMaxi)
    page.scrollToIndex(focus)
    expect(page.readOffset()).toBe(offset)
  })

  it('keeps the focused rail in place while others come and go above it', () => {
    const page = createPage(110, [500, 500, 500, 500, 500])
    page.scrollToIndex(2)
    expect(page.readOffset()).toBe(-880)

    page.unregisterItem(1)
    expect(page.readOffset()).toBe(-380)

    // Slot 1 is still in the list, so the new rail gets 5. At position 1 it sits above the focused
    // rail: 230 - 110 - 500 - 400 = -780.
    expect(page.registerItem(dip(400), false, 1)).toBe(5)
    expect(page.readOffset()).toBe(-780)
  })

  it('ignores a covered screen’s header and an unknown slot, and stays at the top once sent there', () => {
    const page = createPage(110, [500, 500, 500])
    page.scrollToIndex(1)
    // Taken at its word, a height of 0 would move the column to 230 - 500 = -270.
    page.setHeader(0)
    page.updateItem(9, dip(900), false)
    expect(page.readOffset()).toBe(-380)

    page.scrollToTop()
    page.registerItem(dip(500), false)
    expect(page.readOffset()).toBe(0)
  })
})
