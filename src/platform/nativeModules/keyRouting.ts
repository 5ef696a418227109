const KEY_UP = 19
const KEY_DOWN = 20
const KEY_LEFT = 21
const KEY_RIGHT = 22

/** Which keys are forwarded. The browser and Apple TV read it; Android's native library has its own copy. */
export const keyRouting = {
  isHorizontalForApp: false,
  isVerticalForApp: false,
  keysForApp: new Set<number>(),

  /** Whether a key only reaches the key service and leaves the focus where it is. */
  isForApp(key: number): boolean {
    if (key === KEY_LEFT || key === KEY_RIGHT) return this.isHorizontalForApp
    if (key === KEY_UP || key === KEY_DOWN) return this.isVerticalForApp
    return this.keysForApp.has(key)
  },
}
