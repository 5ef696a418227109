/** Half a second, and the few frames until the viewer sees what has come. */
const SHIELD_MS = 550

/**
 * Keeps OK from what has just come to the front: the second of two quick presses would act on what the first has
 * opened, such as a digit of the purchase PIN. What another key has opened is expected, and any other key that the
 * viewer presses there ends it, so that nobody who works fast loses a press.
 */
export const createOkShield = () => {
  let isExpected = true
  let raisedAt = Number.NEGATIVE_INFINITY

  return {
    /** Something else is in front, or the focus has gone elsewhere without an arrow. */
    raise(): void {
      if (!isExpected) raisedAt = performance.now()
    },
    handlePress(isArrow: boolean, isOk: boolean): void {
      isExpected = !isArrow && !isOk
      if (!isOk) raisedAt = Number.NEGATIVE_INFINITY
    },
    isOkHeard: (): boolean => performance.now() - raisedAt >= SHIELD_MS,
  }
}

export type OkShield = ReturnType<typeof createOkShield>
