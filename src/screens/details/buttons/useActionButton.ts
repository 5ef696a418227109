import { useState } from 'react'
import type { ButtonData } from '@/details/buttons/DetailsButton'
import type { Theme } from '@/ui/theme/Theme'
import { type ButtonPlace, useActionButtonFocus } from './useActionButtonFocus'
import { useActionButtonStyle } from './useActionButtonStyle'

export interface ActionButtonProps extends ButtonPlace {
  data: ButtonData
  theme: Theme
  /** Called once the record's own action has finished. */
  onPress?: (() => void) | undefined
}

export const useActionButton = ({ data, theme, onPress, ...place }: ActionButtonProps) => {
  const { disabled, iconColor, iconSize, isRemoval, width: buttonWidth } = data
  const [isLoading, setIsLoading] = useState(false)
  const focusHandlers = useActionButtonFocus({ ...place, disabled })
  const { isFocused } = focusHandlers
  const { buttonIndex } = place
  const look = { disabled, iconColor, iconSize, isRemoval, isFocused, theme }
  const styles = useActionButtonStyle({ buttonIndex, buttonWidth, ...look })

  const handlePress = async () => {
    // A second press would order the same recording twice.
    if (isLoading) return
    focusHandlers.notePress()
    const result = data.onPress?.()
    if (result instanceof Promise) {
      setIsLoading(true)
      await result.finally(() => setIsLoading(false))
    }
    onPress?.()
  }

  return { focusHandlers, styles, isLoading, handlePress }
}
