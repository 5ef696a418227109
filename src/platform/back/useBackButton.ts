import { type DependencyList, useEffect } from 'react'
import type { BackHandlerFunction } from './BackHandlerFunction'
import { addBackHandler } from './backButton'

/** Hears the back button while the view is mounted; returning true keeps the press from everybody else. */
export const useBackButton = (
  handler: BackHandlerFunction,
  dependencies: DependencyList = [],
  { skip = false }: { skip?: boolean } = {},
): void => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a handler that moved to the top at every render would overtake those of the views above.
  useEffect(() => (skip ? undefined : addBackHandler(handler)), dependencies)
}
