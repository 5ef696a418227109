import { Program } from '@integration'
import { useState } from 'react'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getRecordingMethod } from '@/programmes/getRecordingMethod'
import { isCatchupExpired } from '@/programmes/programState'
import {
  getIsRecordable,
  getRecordButtonIconColor,
  getRecordButtonLook,
  getRecordingState,
  needsRecordChoice,
  RecordButtonType,
} from '@/programmes/recordingRules'
import { hideRecordingError, useRecordingErrorHiding } from './useRecordingErrorHiding'

export interface RecordButtonOptions {
  asset: unknown
  buttonType: RecordButtonType
  /** Switches the caller between one grouped button and separate ones for episode and series. */
  setIsGrouped?: ((isGrouped: boolean) => void) | undefined
  /** The button stands for a whole series. */
  isSeries?: boolean | undefined
  isEpisode?: boolean | undefined
  /** Runs after the operation, also after a failed one. */
  additionalOnPress?: (() => void) | undefined
  /** Replaces the whole press. */
  alternativeOnPress?: (() => void) | undefined
  btnTextColor: string
}

/** Returns undefined when the asset is no programme. Call it in an observer: it reads the programme's recordings. */
export const useRecordButton = (options: RecordButtonOptions) => {
  const { asset, buttonType, setIsGrouped, isSeries, isEpisode, additionalOnPress, alternativeOnPress } = options
  const [isFocused, setIsFocused] = useState(false)
  const [isLoading, setIsLoading] = useState(false)
  useRecordingErrorHiding()
  if (!(asset instanceof Program)) return undefined

  const state = getRecordingState(asset)
  const { title, iconName, operation, isRemoval } = getRecordButtonLook(asset, buttonType)
  const isGrouped = buttonType === RecordButtonType.grouped

  const changeRecording = async (): Promise<void> => {
    hideRecordingError()
    setIsLoading(true)
    if (isGrouped && needsRecordChoice(state)) setIsGrouped?.(false)
    await getRecordingMethod(asset, buttonType, state)()
    setIsLoading(false)
    additionalOnPress?.()
    if (!isGrouped && !isSeries && isEpisode) setIsGrouped?.(true)
    // The recording may still be there: the viewer has kept it, or the service has refused.
    const isNothingLeftToWatch = isRemoval && !asset.record && isCatchupExpired(asset)
    if (isNothingLeftToWatch && navigationServices.getCurrentScreen() === Screens.DetailsScreen)
      navigationServices.goBack()
  }

  return {
    isFocused,
    setIsFocused,
    isLoading,
    handlePress: (): void => void (alternativeOnPress ?? changeRecording)(),
    title,
    iconName,
    isRemoval,
    iconColor: getRecordButtonIconColor(operation, options.btnTextColor),
    isRecordable: getIsRecordable(asset),
  }
}
