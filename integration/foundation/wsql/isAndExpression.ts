/** Whether the whole text is one `(and …)`. Brackets inside quoted values don't count. */
export const isAndExpression = (text: string) => {
  if (!text.startsWith('(and ')) return false
  let depth = 0
  let quotation = ''
  for (let index = 0; index < text.length; index++) {
    const character = text.charAt(index)
    if (quotation) {
      if (character === quotation) quotation = ''
    } else if (character === "'" || character === '"') quotation = character
    else if (character === '(') depth++
    else if (character === ')' && --depth === 0) return index === text.length - 1
  }
  return false
}
