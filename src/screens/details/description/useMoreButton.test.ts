// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import type { LayoutChangeEvent, TextLayoutEvent } from 'react-native'
import { describe, expect, it } from 'vitest'
import { shrinkText } from './shrinkText'
import { useMoreButton } from './useMoreButton'

const LINES = ['The first line ', 'the second line ', 'and the whole third line']

const layout = (width: number) => ({ nativeEvent: { layout: { width } } }) as LayoutChangeEvent
const textLayout = (widths: number[]) =>
  ({
    nativeEvent: {
      lines: widths.map((width, index) => ({ text: LINES[index] ?? '', width, height: 20, y: 20 * index })),
    },
  }) as TextLayoutEvent

const measure = (description: string, widths: number[]) => {
  const { result } = renderHook(() => useMoreButton(0, description))
  act(() => result.current.onLayout(layout(1000)))
  act(() => result.current.onTextLayout(textLayout(widths)))
  return result
}

describe('the More button', () => {
  it.each([
    { when: 'two lines', rest: '', widths: [990, 990], isShown: false },
    { when: 'a third line that ends early', rest: '', widths: [990, 990, 899], isShown: false },
    { when: 'a nearly full third line', rest: '', widths: [990, 990, 900], isShown: true },
    { when: 'a short third line before a long word', rest: ' notwithstanding', widths: [990, 990, 800], isShown: true },
  ])('is shown for $when: $isShown', ({ rest, widths, isShown }) => {
    expect(measure(LINES.join('') + rest, widths).current.shouldShowBtn).toBe(isShown)
  })

  it.each([
    { lastWidth: 900, position: { left: 900, top: 60 }, bottomGap: 0 },
    { lastWidth: 901, position: { left: 0, top: 80 }, bottomGap: 20 },
  ])('stands at $position after an expanded last line of $lastWidth', ({ lastWidth, position, bottomGap }) => {
    const more = measure(LINES.join(''), [990, 990, 950])
    act(() => more.current.onMoreButtonLayout(layout(100)))
    act(() => more.current.onMoreButtonPress())
    act(() => more.current.onTextLayout(textLayout([990, 990, 990, lastWidth])))
    expect(more.current).toMatchObject({ moreBtnPosition: position, bottomGap, description: LINES.join('') })

    act(() => more.current.onMoreButtonPress())
    act(() => more.current.onTextLayout(textLayout([990, 990, 820])))
    expect(more.current).toMatchObject({ moreBtnPosition: { left: 820, top: 40 }, bottomGap: 0 })
  })
})

it.each([
  { prefixLength: 0, expected: 'The first line the second line and the whole ...' },
  { prefixLength: 3, expected: 'first line the second line and the whole thi...' },
  { prefixLength: 18, expected: 'second line and the whole ...' },
])('shortens the text behind a prefix of $prefixLength', ({ prefixLength, expected }) => {
  expect(
    shrinkText(
      LINES.map(text => ({ text })),
      prefixLength,
    ),
  ).toBe(expected)
})

it('finds the end of the third line where Android reports the rest of the text', () => {
  const line = { text: 'A line of thirty letters, just', width: 900 }
  const rest = { text: `${line.text} and then the text goes on and on`, width: 900 }
  expect(shrinkText([line, line, rest], 0)).toBe(`${line.text}${line.text}A line of thirty l...`)
})
