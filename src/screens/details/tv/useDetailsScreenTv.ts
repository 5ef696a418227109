import { Program } from '@integration'
import { useEffect, useState } from 'react'
import { detailsStore } from '@/details/detailsStore'
import { letsPictureThrough } from '@/player/letsPictureThrough'
import { getDetailsTheme } from '@/ui/theme/screenThemes'
import { useHandleDigitalWizardOpen } from '../../digits/useHandleDigitalWizardOpen'
import { useDetailsRCUPlayPauseButton } from './useDetailsRCUPlayPauseButton'
import { DetailsScreenFocusedItems, useDetailsScreenFocus } from './useDetailsScreenFocus'
import { useEpisodesSectionLayout } from './useEpisodesSectionLayout'

export const useDetailsScreenTv = () => {
  const { asset, type, context } = detailsStore
  // One object for the screen's life, so that a move of the focus doesn't re-render the widgets.
  const [theme] = useState(getDetailsTheme)
  useHandleDigitalWizardOpen()
  const focus = useDetailsScreenFocus()
  const isMosaicFocused = focus.focusedItem === DetailsScreenFocusedItems.mosaicVerticalList
  const isEpisodesSectionFocused = !isMosaicFocused && focus.focusedItem !== DetailsScreenFocusedItems.buttons

  const program = asset instanceof Program ? asset : undefined
  const { setCurrentAsset } = useDetailsRCUPlayPauseButton(program)
  useEffect(() => {
    if (program && !isEpisodesSectionFocused) setCurrentAsset(program)
  }, [program, isEpisodesSectionFocused, setCurrentAsset])

  return {
    ...focus,
    ...useEpisodesSectionLayout(focus.focusedItem),
    asset,
    type,
    theme,
    backgroundColor: theme.backgroundColor,
    isOverlay: letsPictureThrough({ params: { context } }),
    isEpisodesSectionFocused,
    isMosaicFocused,
    setCurrentAsset,
  }
}
