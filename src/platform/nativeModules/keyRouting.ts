/**
 * Which keys the browser's focus leaves to the key service: the script twin of what the Android library
 * does inside the device. The focus port reads it at every key press.
 */
export const keyRouting = {
  horizontal: false,
  vertical: false,
  disabledKeys: new Set<number>(),
}
