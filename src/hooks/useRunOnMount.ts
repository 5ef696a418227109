import { type EffectCallback, useEffect } from 'react'

/** Runs the effect once at mount, and its clean-up at unmount. */
export const useRunOnMount = (effect: EffectCallback): void => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs at mount only.
  useEffect(effect, [])
}
