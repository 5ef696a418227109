/** Characters that make room for the button. */
const CUT = 10

/** The share of a line's letters that fits for certain: another line may have wider ones. */
const CERTAIN = 0.95

interface Line {
  text: string
  width?: number
}

/** Android reports all the rest of the text as the last line: what shows of it is as dense as the lines before. */
const readVisibleText = ({ text, width }: Line, linesBefore: readonly Line[]): string => {
  const widthBefore = linesBefore.reduce((sum, line) => sum + (line.width ?? 0), 0)
  if (!width || !widthBefore) return text
  const lettersBefore = linesBefore.reduce((sum, line) => sum + line.text.length, 0)
  return text.slice(0, Math.floor((CERTAIN * width * lettersBefore) / widthBefore))
}

/** The first three lines of a description, without its prefix and without the end of the third line. */
export const shrinkText = (lines: readonly Line[], prefixLength: number): string => {
  const cut = prefixLength < CUT ? CUT - prefixLength : CUT
  const [first = { text: '' }, second = { text: '' }, last = { text: '' }] = lines
  const third = readVisibleText(last, [first, second])
  const start = prefixLength > 0 ? prefixLength + 1 : 0
  const text = (first.text + second.text).slice(start) + third.slice(0, Math.max(0, third.length - cut))
  return text && `${text}...`
}
