import { type EffectCallback, useEffect } from 'react'

/** Runs once after the first render; what the effect returns runs when the view goes. */
export const useRunOnMount = (effect: EffectCallback): void => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: later versions of the effect don't count.
  useEffect(effect, [])
}
