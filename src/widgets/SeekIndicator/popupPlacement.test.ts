import { expect, it } from 'vitest'
import { getPopupOffset } from './popupPlacement'

it.each([
  { where: 'in the middle', anchor: 500, text: 200, leftEdge: 394 },
  { where: 'near the start', anchor: 40, text: 200, leftEdge: 0 },
  { where: 'near the end', anchor: 980, text: 200, leftEdge: 788 },
])('keeps the popup over a bar of 1000 points $where', ({ anchor, text, leftEdge }) => {
  expect(anchor + getPopupOffset(anchor, 1000, text, 6)).toBe(leftEdge)
})
