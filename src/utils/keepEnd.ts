/** Shortens a text from its start, so that the viewer sees what they type. */
export const keepEnd = (text: string, maxLength: number): string =>
  text.length > maxLength ? `…${text.slice(1 - maxLength)}` : text
