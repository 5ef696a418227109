import { growingPause } from './growingPause'

/** After this long the viewer needs an answer, whatever it is. */
const PATIENCE_MS = 5000

const always = () => true

/**
 * For what somebody waits for: a call that fails is repeated twice after short pauses, unless the failure took long
 * itself, such as a time-out, or `isWorthRepeating` says no.
 */
export const insist = async <T>(
  call: () => Promise<T>,
  isWorthRepeating: (error: unknown) => boolean = always,
): Promise<T> => {
  const start = Date.now()
  for (let failures = 1; ; failures++) {
    try {
      return await call()
    } catch (error) {
      if (failures === 3 || Date.now() - start > PATIENCE_MS || !isWorthRepeating(error)) throw error
      await new Promise(resolve => setTimeout(resolve, growingPause(failures, { firstMs: 600 })))
    }
  }
}
