import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

/** Lets a screen render a light first frame and the rest one frame later. A new key starts over. */
export const useProgressiveRender = (key: string | number | undefined): { firstRender: boolean } => {
  const [drawn, setDrawn] = useState({ key, isFirst: true })
  if (drawn.key !== key) setDrawn({ key, isFirst: true })

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new key must schedule the full render again.
    useCallback(() => {
      const frame = requestAnimationFrame(() =>
        setDrawn(current => (current.isFirst ? { ...current, isFirst: false } : current)),
      )
      return () => cancelAnimationFrame(frame)
    }, [drawn.key]),
  )

  return { firstRender: drawn.key !== key || drawn.isFirst }
}
