import { useNavigation } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { noop } from '@/utils/noop'
import { addTextTaker } from '../browser/letterKeys'
import { FocusLayerContext } from '../FocusLayer'
import { focusRegistry } from '../focusRegistry'
import { rcu } from './rcu'
import { DIGIT_KEY_MAPPING, rcuKeys } from './rcuKeys'

export const numericRCUKeyToString = (key: number): string => String(key - rcuKeys.RCU_0_KEY)

/**
 * For a screen with keys for a text: the remote control's digits type, and in the browser the computer's whole keyboard,
 * unless they are meant for a screen above. `onFinish` hears Enter after such a text.
 */
export const useTypedText = (onText: (text: string) => void, onFinish: () => void = noop): void => {
  const navigation = useNavigation()
  const layer = use(FocusLayerContext)
  useEffect(() => {
    const stops = [...DIGIT_KEY_MAPPING.keys()].map(key =>
      rcu.addEventListenerUp(key, () => {
        if (navigation.isFocused()) onText(numericRCUKeyToString(key))
      }),
    )
    const isAsking = () => navigation.isFocused() && focusRegistry.isInFront(layer)
    stops.push(addTextTaker({ isAsking, type: onText, finish: onFinish }))
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation, layer, onText, onFinish])
}
