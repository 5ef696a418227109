import { Program } from '@integration'
import { useStableCallback } from '@/hooks/useStableCallback'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { playerStore } from '@/player/PlayerStore'
import { getRecordingMethod, isRecordingChanging, refuseRecording } from '@/programmes/getRecordingMethod'
import { getMosaicProgram } from '@/programmes/mosaic'
import { getRecordButtonType, getRecordingState, isRecordModalVisible } from '@/programmes/recordingRules'
import { getRootTheme } from '@/ui/theme/screenThemes'
import type { Theme } from '@/ui/theme/Theme'
import { useRecordButton } from '@/widgets/RecordButton/useRecordButton'
import { hideRecordingError } from '@/widgets/RecordButton/useRecordingErrorHiding'

export interface PlayerRecordButtonOptions {
  asset: Program
  theme: Theme
  activateUIIfOff?: (() => boolean) | undefined
}

/** One button for episode and series: where the viewer has to choose, a press opens the overlay with both. */
const press = (program: Program, theme: Theme, change: () => void): void => {
  if (isRecordModalVisible(program, Boolean(program.data.seriesId)))
    navigationServices.navigate(Screens.PlayerRecordButtonsOverlay, { theme })
  else change()
}

const getButtonType = ({ data: { seriesId } }: Program) => getRecordButtonType(Boolean(seriesId), Boolean(seriesId))

export const usePlayerRecordButton = ({ asset, theme, activateUIIfOff }: PlayerRecordButtonOptions) => {
  const isEpisode = Boolean(asset.data.seriesId)
  const button = useRecordButton({
    asset,
    buttonType: getButtonType(asset),
    isEpisode,
    btnTextColor: theme.btnTextColor,
  })
  const onPress = useStableCallback(() => {
    // A tap on the picture hits the faded button, too, and only wakes the controls.
    if (activateUIIfOff?.()) return
    press(asset, theme, () => button?.handlePress())
  })
  return button && { ...button, isLoading: button.isLoading || isRecordingChanging(asset), onPress }
}

/** The remote control's record key does what the button does, also while no button is drawn. */
export const handlePlayerRecordKey = (): void => {
  const program = getMosaicProgram(playerStore.asset)
  if (!(program instanceof Program) || program.data.notFound) return
  hideRecordingError()
  if (refuseRecording(program)) return
  press(program, getRootTheme(), () => {
    void getRecordingMethod(program, getButtonType(program), getRecordingState(program))()
  })
}
