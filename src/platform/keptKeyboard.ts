/**
 * For the view around a form. On devices a press on a button leaves the text field its cursor, so the form stays as it
 * is under the finger; the browser needs this for it.
 */
export const keptKeyboard = {}
