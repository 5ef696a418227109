/** Reads "Order=2,Title=News" into a record. */
export const parseTagKeyValue = (text: string): Record<string, string | undefined> =>
  Object.fromEntries(text.split(',').map(piece => piece.split('=') as [string, string | undefined]))
