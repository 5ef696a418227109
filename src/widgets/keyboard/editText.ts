export const removeLastCharacter = (text: string): string => [...text].slice(0, -1).join('')

/** A domain such as "@lumo.example", or an ending such as ".com". */
export const isFinishSequence = (keyText: string): boolean => keyText.length > 1 && keyText.includes('.')

export const isEmainDomain = (keyText: string): boolean => keyText.includes('@')

/** A whole domain replaces the one that was typed; an ending is appended. */
export const finishEmail = (value: string, keyText: string): string =>
  (isEmainDomain(keyText) ? (value.split('@')[0] ?? '') : value) + keyText
