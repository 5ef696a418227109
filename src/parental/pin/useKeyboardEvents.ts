import { Keyboard } from 'react-native'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { isIOS } from '@/platform/device'

/** Keeps the handlers of the first render. On iOS the numeric keyboard can't be put away, so nothing is heard. */
export const useKeyboardEvents = ({ didHide, didShow }: { didHide?: () => void; didShow?: () => void }): void =>
  useRunOnMount(() => {
    if (isIOS) return
    const hiding = didHide && Keyboard.addListener('keyboardDidHide', didHide)
    const showing = didShow && Keyboard.addListener('keyboardDidShow', didShow)
    return () => {
      hiding?.remove()
      showing?.remove()
    }
  })
