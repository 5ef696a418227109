/** Characters that make room for the button. */
const CUT = 10

/** The first three lines of a description, without its prefix and without the end of the third line. */
export const shrinkText = (lines: readonly { text: string }[], prefixLength: number): string => {
  const cut = prefixLength < CUT ? CUT - prefixLength : CUT
  const [first = '', second = '', third = ''] = lines.map(line => line.text)
  const start = prefixLength > 0 ? prefixLength + 1 : 0
  const text = (first + second).slice(start) + third.slice(0, Math.max(0, third.length - cut))
  return text && `${text}...`
}
