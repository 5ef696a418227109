/*
 * Creates a seek machine when the provider mounts and shares it through a context. Outside a
 * provider the context is an empty object, so readers must cope with a missing service.
 */
import { createContext, type PropsWithChildren, useState } from 'react'
import { createSeekBarService, type SeekBarService } from './machine/createSeekBarService'

export const SeekBarGlobalStateContext = createContext<{ seekBarService?: SeekBarService }>({})

/** Gives the views below it one shared seek machine. */
export const SeekBarGlobalStateProvider = ({ children }: PropsWithChildren) => {
  // The initialiser runs on mount only; a new object on each render would lose the scrub under
  // way.
  const [value] = useState(() => ({ seekBarService: createSeekBarService() }))
  return <SeekBarGlobalStateContext value={value}>{children}</SeekBarGlobalStateContext>
}
