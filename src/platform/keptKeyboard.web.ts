/*
 * Keeps mouse presses outside an input from blurring the focused field.
 */
import type { MouseEvent } from 'react'

const keepCursor = (event: MouseEvent): void => {
  if (!(event.target instanceof HTMLInputElement)) event.preventDefault()
}

export const keptKeyboard = { onMouseDown: keepCursor }
