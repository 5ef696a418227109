import { autorun, type IObservableValue, observable } from 'mobx'
import { use, useEffect, useState } from 'react'
import { FocusLayerContext } from '@/focus/FocusLayer'
import { type FocusableId, getFormattedFocusableIdString } from '@/focus/focusableId'
import { focusRegistry } from '@/focus/focusRegistry'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'

const lastIndexes = new Map<string, number>()

/** A rail's focused index. When its screen is mounted anew, the rail that the viewer left starts on the same card. */
export const useRememberedIndex = (focusableId: FocusableId | undefined): IObservableValue<number> => {
  const screen = use(FocusLayerContext)?.screen
  const key = focusableId && getFormattedFocusableIdString(focusableId)
  const [index] = useState(() => {
    const wasLeftHere = key && shallowObjectCompare(focusRegistry.getRememberedFocusableId(screen), focusableId)
    return observable.box((wasLeftHere && lastIndexes.get(key)) || 0)
  })
  useEffect(() => (key ? autorun(() => void lastIndexes.set(key, index.get())) : undefined), [key, index])
  return index
}
