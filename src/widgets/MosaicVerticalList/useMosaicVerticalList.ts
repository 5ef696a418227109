/*
 * Turns the streams of a mosaic event into list rows and defines what a press on them does. It
 * first rules out the cases without a list, then builds the rows from the event's state, the
 * screen and the current index in `playerStore`. It reads the stores directly, so the calling
 * component must be an observer to follow them.
 */
import { Program, ProgramStateV2 } from '@integration'
import { DetailsContexts } from '@/details/DetailsRoute'
import { detailsStore, navigateToPlayerFromDetails } from '@/details/detailsStore'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { Screens } from '@/navigation/Screens'
import { navigateToPlayerScreen } from '@/player/navigateToPlayerScreen'
import { playerStore } from '@/player/PlayerStore'
import { setIsShowingHiddenChannels } from '@/player/setIsShowingHiddenChannels'
import { isProgramMosaic } from '@/programmes/mosaic'
import type { Theme } from '@/ui/theme/Theme'
import { getStreamOrderText } from './getStreamOrderText'

export interface MosaicVerticalListProps {
  streams?: Program['data']['mosaicInfo']['mosaicChannelsInfo']
  /** The state of the mosaic event. */
  programState: ProgramStateV2 | undefined
  /** The name of the screen that shows the list. */
  context: string
  theme: Theme
  /**
   * Unless this is true, no row asks for the focus.
   */
  isFocused?: boolean | undefined
}

/** Returns undefined when there is no list to show. */
export const useMosaicVerticalList = ({ streams = [], programState, context, isFocused }: MosaicVerticalListProps) => {
  const { asset } = detailsStore
  const { currentHiddenChannelIndex } = playerStore
  const isOnDetails = context === Screens.DetailsScreen
  const isLiveEvent = asset instanceof Program && asset.programState === ProgramStateV2.LIVE
  // A live programme in `detailsStore` hides the list on any screen; the check for a mosaic
  // programme counts on the details screen alone.
  if (isLiveEvent || (isOnDetails && !isProgramMosaic(asset))) return undefined

  // A future stream opens its details, a past one plays. In any other state a press does no more
  // than store the index.
  const open = (externalId: string | undefined, index: number): void => {
    if (programState === ProgramStateV2.FUTURE) {
      // Must come before the navigation, so that the reset does not hit the details being opened.
      detailsStore.reset()
      goToDetailsScreen({ context: DetailsContexts.mosaicProgram, pushToStack: true, externalId })
    } else if (programState === ProgramStateV2.PAST) {
      // Outside the details screen, pressing the current row starts nothing anew: with index 2
      // current, row 2 just closes the list.
      const request = { externalId, asset: playerStore.asset, isLive: false }
      if (isOnDetails) navigateToPlayerFromDetails(request)
      else if (index !== currentHiddenChannelIndex) navigateToPlayerScreen(request)
      setIsShowingHiddenChannels(false)
    }
    playerStore.setCurrentMosaicHiddenIndex(index)
  }

  const icon = isOnDetails ? ('play' as const) : ('tick' as const)
  // `index` counts from 0 and identifies the current row, while `order` comes from the data and is
  // used for the label alone. Future events get no icon, so no space is kept for one.
  return streams.map(({ title = '', order, programExternalId }, index) => ({
    id: String(programExternalId),
    text: `${title} ${getStreamOrderText(order, streams.length)}`,
    icon: programState === ProgramStateV2.FUTURE ? undefined : icon,
    isIconVisible: isOnDetails || index === currentHiddenChannelIndex,
    requestFocus: Boolean(isFocused) && index === currentHiddenChannelIndex,
    onPress: () => open(programExternalId, index),
  }))
}
