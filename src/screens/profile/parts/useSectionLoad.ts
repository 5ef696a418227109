import { useState } from 'react'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { useStableCallback } from '@/hooks/useStableCallback'
import { noop } from '@/utils/noop'

/** Runs a section's load at mount. `isReady`: its data is there. */
export const useSectionLoad = (load: () => Promise<unknown>, isReady: boolean) => {
  const [isSettled, setIsSettled] = useState(false)
  const reload = useStableCallback(async () => {
    setIsSettled(false)
    // The section shows the failure: its data is still missing afterwards.
    await load().catch(noop)
    setIsSettled(true)
  })
  useRunOnMount(() => void reload())
  return { hasFailed: isSettled && !isReady, reload }
}
