import { createPressMemory } from './createPressMemory'

/**
 * Keeps OK from what has just come to the front: the second of two quick presses would act on what the first has
 * opened, such as a digit of the purchase PIN. What another key has opened is expected, and any other key that the
 * viewer presses there ends it, so that nobody who works fast loses a press.
 */
export const createOkShield = () => {
  const memory = createPressMemory()
  let isExpected = true
  // A timer and no comparison of times: on a weak box, a press that has waited for the screen's render comes first.
  let timer: ReturnType<typeof setTimeout> | undefined

  const lower = (): void => {
    clearTimeout(timer)
    timer = undefined
  }

  return {
    /** Something else is in front, or the focus has gone elsewhere without an arrow. */
    raise(): void {
      if (isExpected) return
      clearTimeout(timer)
      // Counted from when it is drawn: on a weak box, that takes longer than the pause itself.
      timer = setTimeout(() => {
        timer = setTimeout(lower, memory.getQuickPressMs())
      })
    },
    handlePress(isArrow: boolean, isOk: boolean): void {
      isExpected = !isArrow && !isOk
      if (!isOk) {
        lower()
        memory.forget()
      } else if (!timer) memory.press()
    },
    isOkHeard: (): boolean => timer === undefined,
  }
}

export type OkShield = ReturnType<typeof createOkShield>
