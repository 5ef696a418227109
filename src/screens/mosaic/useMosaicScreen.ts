import { useIsFocused } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { useStableCallback } from '@/hooks/useStableCallback'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { conditionAssetRestricted } from '@/parental/conditionAssetRestricted'
import { openFromHere } from '@/parental/openedScreens'
import { useBackButton } from '@/platform/back/useBackButton'
import { changeTrack } from '@/player/bridge/nativeCommands'
import { playLive } from '@/player/control/play'
import { playByExternalId } from '@/player/control/playAsset'
import { playMosaicLive } from '@/player/control/playEntries'
import { completeLoadingPhase, LoadingPhase } from '@/player/loadingPhases'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'

const AUDIO_DELAY_MS = 3000
const PLAYER_ERRORS = [ErrorType.PlayerError, ErrorType.PlayerConcurrencyError, ErrorType.PlayerNoConnectionError]

const playMosaic = (id: number): void => {
  completeLoadingPhase(LoadingPhase.navigation)
  const { asset, mosaicAsset } = playerStore
  // `playLive` asks for the PIN of the mosaic itself, not of its stream that played last, and brings back an asset that
  // the closing player screen has dropped.
  if (asset && id === mosaicAsset?.id && !conditionAssetRestricted(mosaicAsset).checkRequired) playMosaicLive({ id })
  else playLive({ id })
}

/** Its channel goes on where the viewer can tune another one. */
const continueInPlayer = (): void => {
  const { asset } = playerStore
  navigationServices.goBack()
  navigateToPlayerScreen({ asset })
}

const selectSound = (language: string): void => {
  const track = playerStore.audioTracks.find(track => track.language === language)
  if (track) changeTrack(track.id)
}

export const useMosaicScreen = (assetId: number) => {
  const isFocused = useIsFocused()
  const [focusedChannel, setFocusedChannel] = useState(0)
  const hasChosen = useRef(false)
  const { mosaicAsset, mosaicHiddenChannels, currentlyPlayingId, isPlaying, isMetasLoaded } = playerStore
  const shouldShowMatrix = isFocused && currentlyPlayingId === assetId && isPlaying
  const language = mosaicHiddenChannels?.[focusedChannel]?.audioLang

  useEffect(() => {
    if (!isFocused) return
    // Without its stream the screen is black and has no buttons. The error shows on the one below.
    const stopWatching = reaction(
      () => PLAYER_ERRORS.some(errorStore.hasError),
      hasFailed => {
        // Above a player, raising the error has closed this screen already.
        if (hasFailed && navigationServices.getCurrentScreen() === Screens.MosaicScreen) navigationServices.goBack()
      },
    )
    playMosaic(assetId)
    return stopWatching
  }, [isFocused, assetId])

  // Only while the mosaic plays: before that it has no tracks, and afterwards they are another stream's.
  useEffect(() => {
    if (!language || !shouldShowMatrix) return
    const timer = setTimeout(() => selectSound(language), AUDIO_DELAY_MS)
    return () => clearTimeout(timer)
  }, [language, shouldShowMatrix])

  // The event has ended in standby, or while one of its pictures filled the screen.
  const isOver = shouldShowMatrix && isMetasLoaded && !mosaicHiddenChannels?.length
  useEffect(() => {
    if (!isOver) return
    if (hasChosen.current) navigationServices.goBack()
    else continueInPlayer()
  }, [isOver])

  const handlePress = useStableCallback((index: number) => {
    const externalId = mosaicHiddenChannels?.[index]?.channelExternalId
    hasChosen.current = externalId !== undefined
    if (externalId) openFromHere(() => navigateToPlayerScreen({ externalId, isLive: true, fromMosaic: true }))
  })

  useBackButton(
    useStableCallback(() => {
      if (!isFocused) return false
      const externalId = mosaicHiddenChannels?.[0]?.channelExternalId
      if (externalId) playByExternalId(externalId, true)
      navigationServices.goBack()
      return true
    }),
  )

  return {
    focusedChannel,
    setFocusedChannel,
    mosaicHiddenChannels,
    mosaicAsset,
    numberOfChannels: mosaicHiddenChannels?.length ?? 0,
    handlePress,
    shouldShowMatrix,
    isWaiting: isFocused && !shouldShowMatrix,
  }
}
