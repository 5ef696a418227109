/** In layout units, from the element's top left corner. */
export interface TextLine {
  x: number
  y: number
  width: number
  height: number
  text: string
}

const listTextNodes = (node: Node): Text[] =>
  node instanceof Text ? [node] : [...node.childNodes].flatMap(listTextNodes)

const getBoxes = (node: Text, start: number, end: number): DOMRect[] => {
  const range = document.createRange()
  range.setStart(node, start)
  range.setEnd(node, end)
  return [...range.getClientRects()]
}

/** The offset at which the line that begins at `start` ends, by binary search. */
const findLineEnd = (node: Text, start: number, lineMiddle: number): number => {
  let [low, high] = [start + 1, node.length]
  while (low < high) {
    const middle = Math.floor((low + high) / 2)
    const top = getBoxes(node, middle, middle + 1).at(-1)?.top ?? 0
    if (top > lineMiddle) high = middle
    else low = middle + 1
  }
  return low
}

/** The browser's counterpart of `onTextLayout`: the lines as they are laid out, without the page's scale. */
export const readTextLines = (element: HTMLElement, maxLines = Number.POSITIVE_INFINITY): TextLine[] => {
  const frame = element.getBoundingClientRect()
  if (frame.width === 0) return []
  const scale = element.offsetWidth / frame.width
  const lineHeight = Number.parseFloat(getComputedStyle(element).lineHeight)
  const lines: TextLine[] = []
  for (const node of listTextNodes(element)) {
    for (let start = 0; start < node.length; ) {
      const first = getBoxes(node, start, start + 1).at(-1)
      if (!first) break
      const middle = first.top + first.height / 2
      const end = findLineEnd(node, start, middle)
      const boxes = getBoxes(node, start, end).filter(box => box.top < middle && box.bottom > middle)
      const x = (Math.min(first.left, ...boxes.map(box => box.left)) - frame.left) * scale
      const right = (Math.max(first.right, ...boxes.map(box => box.right)) - frame.left) * scale
      // A range's box is as high as the glyphs, and centred in its line.
      const height = lineHeight || first.height * scale
      const y = (middle - frame.top) * scale - height / 2
      const text = node.data.slice(start, end)
      const line = lines.at(-1)
      if (line && y < line.y + line.height / 2) {
        // Nested texts share a line.
        line.width = Math.max(line.width, right - line.x)
        line.text += text
      } else if (lines.length === maxLines) return lines
      else lines.push({ x, y, width: right - x, height, text })
      start = end
    }
  }
  return lines
}
