import { use, useEffect, useState } from 'react'
import { FocusLayerContext } from '../../../focus/FocusLayer'
import { type FocusableId, getFormattedFocusableIdString } from '../../../focus/focusableId'
import { focusRegistry } from '../../../focus/focusRegistry'
import { shallowObjectCompare } from '../../../utils/shallowObjectCompare'

const lastIndexes = new Map<string, number>()

/** A rail's focused index. When its screen is mounted anew, the rail that the viewer left starts on the same card. */
export const useRememberedIndex = (focusableId: FocusableId | undefined) => {
  const screen = use(FocusLayerContext)?.screen
  const key = focusableId && getFormattedFocusableIdString(focusableId)
  const [index, setIndex] = useState(() => {
    const wasLeftHere = key && shallowObjectCompare(focusRegistry.getRememberedFocusableId(screen), focusableId)
    return (wasLeftHere && lastIndexes.get(key)) || 0
  })
  useEffect(() => {
    if (key) lastIndexes.set(key, index)
  }, [key, index])
  return [index, setIndex] as const
}
