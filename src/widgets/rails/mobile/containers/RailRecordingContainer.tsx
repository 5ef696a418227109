/*
 * Builds the mobile recordings rail by passing the store's cards through useMobileRail.
 */
import { CardRecording } from '../../../Card/mobile/CardRecording'
import { useStore } from '../../cardLists/recordings'
import { createRailContainer } from '../createRailContainer'
import { createRailView } from '../RailGeneric'
import { type MobileRailProps, useMobileRail } from '../useMobileRail'

export const useRecording = (props: MobileRailProps) => useMobileRail(props, useStore(props.railStore))

/**
 * Made once per module, since a new component type at each render would remount the cards.
 */
export const RailRecordingMobile = createRailView(CardRecording)

export const RailRecordingContainer = createRailContainer(useRecording, RailRecordingMobile)
