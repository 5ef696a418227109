import { Program } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isMobile, isTV } from '@/platform/device'
import { getRecordingMethod } from '@/programmes/getRecordingMethod'
import { RECORD_BUTTON_ICON_SIZES } from '@/programmes/iconSizes'
import { isProgramMosaic } from '@/programmes/mosaic'
import {
  getIsRecordable,
  getRecordButtonIconColor,
  getRecordButtonLook,
  getRecordingState,
  isRecordModalVisible,
  RecordButtonType,
} from '@/programmes/recordingRules'
import { DetailsScreenType } from '../DetailsRoute'
import type { DetailsStore } from '../detailsStore'
import { type ButtonData, DetailsButtonsTypes, type SingleButtonData } from './DetailsButton'
import { isExpiredEPGAsset } from './isExpiredEPGAsset'

export const mapDetailsTypeToRecordType = (program: Program, type: DetailsScreenType): RecordButtonType => {
  if (type === DetailsScreenType.series) return RecordButtonType.series
  if (type !== DetailsScreenType.episode) return RecordButtonType.single
  if (isRecordModalVisible(program, true)) return RecordButtonType.grouped
  return program.record ? RecordButtonType.episode : RecordButtonType.series
}

const openChooser = () => navigationServices.navigate(Screens.DetailsRecordButtonsModal)

/** Acts on the details' own asset, also when the other buttons act on a series' first episode. */
export const getRecordButtonsData = ({
  asset,
  type,
  context,
  isPurchased,
}: Pick<DetailsStore, 'asset' | 'type' | 'context' | 'isPurchased'>): ButtonData | undefined => {
  if (!(asset instanceof Program) || !type || !isPurchased || isProgramMosaic(asset)) return undefined
  const state = getRecordingState(asset)

  const createButton = (kind: RecordButtonType): SingleButtonData => {
    const { title, iconName, operation, isRemoval } = getRecordButtonLook(asset, kind)
    return {
      type: DetailsButtonsTypes.single,
      title,
      iconName,
      iconSize: RECORD_BUTTON_ICON_SIZES[iconName],
      iconColor: (_isFocused, defaultColor) => getRecordButtonIconColor(operation, defaultColor),
      isRemoval,
      disabled: isExpiredEPGAsset(asset, context) || !getIsRecordable(asset),
      onPress: getRecordingMethod(asset, kind, state),
    }
  }

  const kind = mapDetailsTypeToRecordType(asset, type)
  const button = createButton(kind)
  if (type !== DetailsScreenType.episode) return button
  const needsChoice = kind === RecordButtonType.grouped
  return {
    ...button,
    type: DetailsButtonsTypes.grouped,
    children: [createButton(RecordButtonType.episode), createButton(RecordButtonType.series)],
    shouldShowChildren: isTV && needsChoice,
    onPress: isMobile && needsChoice ? openChooser : button.onPress,
  }
}
