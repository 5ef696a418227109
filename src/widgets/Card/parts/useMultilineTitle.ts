import { useMemo } from 'react'
import type { CardTitleMultilineProps } from './CardTitleMultiline'

export const useMultilineTitle = ({ focused, theme, title, airTime, episode, locked }: CardTitleMultilineProps) =>
  useMemo(
    () => ({ multilineTitle: { focused, theme, title, airTime, episode, locked } }),
    [focused, theme, title, airTime, episode, locked],
  )
