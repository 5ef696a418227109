import { useEffect, useState } from 'react'
import type { LayoutChangeEvent, TextLayoutEvent, TextLayoutLine } from 'react-native'
import { detailsStore } from '@/details/detailsStore'
import { isTV } from '@/platform/device'
import { shrinkText } from './shrinkText'

export const MAX_DETAILS_DESCRIPTION_LINES = 3

/** A last line that fills this much of the block has most likely been cut. */
const FULL_LINE = 0.9

type Line = Pick<TextLayoutLine, 'text' | 'width' | 'height' | 'y'>

const areSameLines = (a: readonly Line[], b: readonly Line[]) =>
  a.length === b.length && a.every((line, index) => line.width === b[index]?.width && line.y === b[index]?.y)

const countLetters = (text: string) => text.replace(/\s/g, '').length

/** Shortens a description that needs more than three lines, and places the More/Less button behind its last word. */
export const useMoreButton = (prefixLength: number, description = '') => {
  // True while the whole text is shown.
  const [isCollapsed, setIsCollapsed] = useState(false)
  const [lines, setLines] = useState<readonly Line[]>([])
  const [shortened, setShortened] = useState<string>()
  const [blockWidth, setBlockWidth] = useState(0)
  const [buttonWidth, setButtonWidth] = useState(0)
  const shouldShowBtn = shortened !== undefined

  const thirdLine = lines[MAX_DETAILS_DESCRIPTION_LINES - 1]
  if (!shouldShowBtn && thirdLine && blockWidth > 0) {
    const shownText = lines
      .slice(0, MAX_DETAILS_DESCRIPTION_LINES)
      .map(line => line.text)
      .join('')
    // A long word that wraps leaves the third line short although the text goes on.
    const isCut = countLetters(shownText.slice(prefixLength)) < countLetters(description)
    if (isCut || thirdLine.width >= FULL_LINE * blockWidth) setShortened(shrinkText(lines, prefixLength))
  }

  useEffect(() => {
    if (shouldShowBtn) detailsStore.showMoreButton()
  }, [shouldShowBtn])

  const lastLine = isCollapsed ? lines.at(-1) : thirdLine
  // On television there is free room beside the block; on a phone the screen ends there.
  const mayOverhang = isTV && !isCollapsed
  const needsOwnLine = shouldShowBtn && lastLine && !mayOverhang && lastLine.width + buttonWidth > blockWidth
  const bottomGap = needsOwnLine ? lastLine.height : 0

  return {
    isCollapsed,
    shouldShowBtn,
    description: isCollapsed ? description : shortened,
    lineHeight: lines[0]?.height ?? 0,
    bottomGap,
    moreBtnPosition: lastLine && { left: needsOwnLine ? 0 : lastLine.width, top: lastLine.y + bottomGap },
    onMoreButtonPress: () => setIsCollapsed(current => !current),
    onTextLayout: ({ nativeEvent: { lines: next } }: TextLayoutEvent) => {
      if (next.length >= MAX_DETAILS_DESCRIPTION_LINES)
        setLines(current => (areSameLines(current, next) ? current : next))
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setBlockWidth(nativeEvent.layout.width),
    onMoreButtonLayout: ({ nativeEvent }: LayoutChangeEvent) => setButtonWidth(nativeEvent.layout.width),
  }
}
