/** Between two quick presses, from the first to the end of the second. */
export const QUICK_PRESS_MS = 600
/** Nobody sees what has come and presses in less: such a press was meant for what was there before. */
const REACTION_MS = 150

/**
 * Remembers the viewer's press, and tells for how long the next one may be the second of two quick ones. What comes
 * late after a press was waited for, and hardly has to wait itself.
 */
export const createPressMemory = () => {
  let pressedAt: number | undefined
  return {
    press(): void {
      pressedAt = performance.now()
    },
    forget(): void {
      pressedAt = undefined
    },
    /** From now on, when something has come to the front. Without a press nobody has waited for it. */
    getQuickPressMs: (): number =>
      pressedAt === undefined ? QUICK_PRESS_MS : Math.max(pressedAt + QUICK_PRESS_MS - performance.now(), REACTION_MS),
  }
}
