import { useIsFocused } from '@react-navigation/native'
import { use, useEffect, useRef, useState } from 'react'
import type { FocusableViewProps } from '@/focus/FocusableView'
import { FocusLayerContext } from '@/focus/FocusLayer'
import type { FocusableId } from '@/focus/focusableId'
import { focusRegistry } from '@/focus/focusRegistry'
import { DETAILS_BUTTONS_DEFAULT_INDEX } from '@/focus/knownFocusables'
import { isTV } from '@/platform/device'
import { useFocusedState } from '@/ui/buttons/useFocusedState'
import { isFocusForEpisodes } from '../tv/episodes/useReturnToEpisode'
import {
  generateDetailsButtonFocusableId,
  getNextFocusDown,
  getNextFocusLeft,
  getNextFocusRight,
  getNextFocusUp,
} from './buttonFocusRules'

export interface ButtonPlace {
  buttonIndex: number
  /** The index of the last button. */
  totalNumberOfButtons: number
  /** The button that has the first focus. */
  defaultIndex?: number
  onButtonsFocus?: (() => void) | undefined
  nextFocusOverride?: Pick<FocusableViewProps, 'nextFocusLeft' | 'nextFocusRight' | 'nextFocusUp' | 'nextFocusDown'>
  /** For a choice below a grouped button, which has an id of its own and never takes the first focus. */
  choiceId?: FocusableId
}

let pressedId: string | undefined

/** The focus is back on a button whose press has opened something above the screen, as a question before a removal. */
const useReturnToPressed = ({ group, id }: FocusableId) => {
  const isScreenFocused = useIsFocused()
  const wasScreenFocused = useRef(isScreenFocused)
  const layer = use(FocusLayerContext)
  useEffect(() => {
    const isBack = isScreenFocused && !wasScreenFocused.current
    wasScreenFocused.current = isScreenFocused
    if (!isTV || !isBack || pressedId !== id) return
    // The viewer may have gone on to the episodes.
    if (focusRegistry.getRememberedFocusableId(layer?.screen)?.id !== id) return
    // The screen itself comes to the front after its buttons, and then starts from its default.
    queueMicrotask(() => focusRegistry.focusById({ group, id }))
  }, [isScreenFocused, group, id, layer])
  return () => {
    pressedId = id
  }
}

export const useActionButtonFocus = (options: ButtonPlace & { disabled?: boolean }) => {
  const { buttonIndex, totalNumberOfButtons, nextFocusOverride: override, choiceId, disabled } = options
  const { defaultIndex = DETAILS_BUTTONS_DEFAULT_INDEX } = options
  const isScreenFocused = useIsFocused()
  // A viewer who was at the episodes before the buttons arrived is not called back.
  const [isLate] = useState(isFocusForEpisodes)
  const { isFocused, handleFocus, handleBlur } = useFocusedState({ onFocus: options.onButtonsFocus })
  const focusableId = choiceId ?? generateDetailsButtonFocusableId(buttonIndex)
  return {
    notePress: useReturnToPressed(focusableId),
    isFocused,
    focusableId,
    onFocus: handleFocus,
    onBlur: handleBlur,
    requestFocus: isScreenFocused && buttonIndex === defaultIndex && !choiceId && !disabled && !isLate,
    nextFocus: {
      left: override?.nextFocusLeft ?? getNextFocusLeft(buttonIndex, focusableId),
      right: override?.nextFocusRight ?? getNextFocusRight(buttonIndex, focusableId, totalNumberOfButtons),
      up: override?.nextFocusUp ?? getNextFocusUp(focusableId),
      down: override?.nextFocusDown ?? getNextFocusDown(focusableId),
    },
  }
}
