import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

/** Lets a screen draw a light first frame, and the rest once it is shown; a new key starts over. */
export const useProgressiveRender = (key: string | number | undefined): { firstRender: boolean } => {
  const [drawn, setDrawn] = useState({ key, isFirst: true })
  if (drawn.key !== key) setDrawn({ key, isFirst: true })

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new key is drawn lightly first, too.
    useCallback(() => {
      const frame = requestAnimationFrame(() =>
        setDrawn(current => (current.isFirst ? { ...current, isFirst: false } : current)),
      )
      return () => cancelAnimationFrame(frame)
    }, [drawn.key]),
  )

  return { firstRender: drawn.key !== key || drawn.isFirst }
}
