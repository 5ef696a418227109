/** Between two quick presses: half a second, and the few frames until the viewer sees what has come. */
export const QUICK_PRESS_MS = 550

/**
 * Keeps OK from what has just come to the front: the second of two quick presses would act on what the first has
 * opened, such as a digit of the purchase PIN. What another key has opened is expected, and any other key that the
 * viewer presses there ends it, so that nobody who works fast loses a press.
 */
export const createOkShield = () => {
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
      timer = setTimeout(lower, QUICK_PRESS_MS)
    },
    handlePress(isArrow: boolean, isOk: boolean): void {
      isExpected = !isArrow && !isOk
      if (!isOk) lower()
    },
    isOkHeard: (): boolean => timer === undefined,
  }
}

export type OkShield = ReturnType<typeof createOkShield>
