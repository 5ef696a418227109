import { type DependencyList, useEffect } from 'react'
import type { BackHandlerFunction } from './BackHandlerFunction'
import { addBackHandler } from './backButton'

/** Subscribes to Back while the view is mounted. Returning true consumes the press. */
export const useBackButton = (
  handler: BackHandlerFunction,
  dependencies: DependencyList = [],
  { skip = false }: { skip?: boolean } = {},
): void => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: subscribing at every render would put this handler ahead of newer ones.
  useEffect(() => (skip ? undefined : addBackHandler(handler)), dependencies)
}
