/** A screen of the television that asks for a text. */
export interface TextTaker {
  isAsking(): boolean
  type(text: string): void
  /** Enter after a typed text. */
  finish(): void
}

const takers = new Set<TextTaker>()

/** The computer's keyboard types there instead of playing the remote control. Returns the function that ends it. */
export const addTextTaker = (taker: TextTaker): (() => void) => {
  takers.add(taker)
  return () => void takers.delete(taker)
}

export const findTextTaker = (): TextTaker | undefined => [...takers].find(taker => taker.isAsking())

/** The character that a key enters, if it isn't part of a shortcut. Some keyboards have their "@" behind Alt or AltGr. */
export const getTypedCharacter = ({ key, ctrlKey, altKey, metaKey }: KeyboardEvent): string | undefined => {
  const isShortcut = metaKey || (ctrlKey && !altKey) || (altKey && /^[a-z\d]$/i.test(key))
  return [...key].length === 1 && !isShortcut ? key : undefined
}
