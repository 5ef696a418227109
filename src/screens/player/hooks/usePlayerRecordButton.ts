import type { Program } from '../../../../integration'
import { rcuKeys } from '../../../focus/keys/rcuKeys'
import { useHandleRCU } from '../../../focus/keys/useHandleRCU'
import { useStableCallback } from '../../../hooks/useStableCallback'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { sessionStore } from '../../../parental/sessionStore'
import { getRecordButtonType, isRecordModalVisible } from '../../../programmes/recordingRules'
import type { Theme } from '../../../ui/theme/Theme'
import { useRecordButton } from '../../../widgets/RecordButton/useRecordButton'

export interface PlayerRecordButtonOptions {
  asset: Program
  theme: Theme
  activateUIIfOff?: (() => boolean) | undefined
}

/** One button for episode and series: where the viewer has to choose, it opens the overlay with both. */
export const usePlayerRecordButton = ({ asset, theme, activateUIIfOff }: PlayerRecordButtonOptions) => {
  const isEpisode = Boolean(asset.data.seriesId)
  const buttonType = getRecordButtonType(isEpisode, isEpisode)
  const button = useRecordButton({ asset, buttonType, isEpisode, btnTextColor: theme.btnTextColor })

  const onPress = useStableCallback(() => {
    activateUIIfOff?.()
    if (isRecordModalVisible(asset, isEpisode))
      navigationServices.navigate(Screens.PlayerRecordButtonsOverlay, { theme })
    else button?.handlePress()
  })
  const handleRecordKey = useStableCallback(() => {
    if (!sessionStore.pinCheckInProgress) onPress()
  })
  useHandleRCU(rcuKeys.RCU_RECORD, handleRecordKey)

  return button && { ...button, onPress }
}
