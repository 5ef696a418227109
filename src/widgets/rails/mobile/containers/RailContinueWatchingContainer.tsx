/*
 * Builds the mobile continue-watching rail from its card list and its card. Unlike a plain rail it
 * hands useMobileRail an onItemPressedAction of its own, so a change to its presses belongs in
 * that action, not here.
 */
import { CardContinueWatching } from '../../../Card/mobile/CardContinueWatching'
import { useStore } from '../../cardLists/continueWatching'
import { onItemPressedAction } from '../../press/continueWatching'
import { createRailContainer } from '../createRailContainer'
import { createRailView } from '../RailGeneric'
import { type MobileRailProps, useMobileRail } from '../useMobileRail'

export const useContinueWatching = (props: MobileRailProps) =>
  useMobileRail(props, useStore(props.railStore), { onItemPressedAction })

export const RailContinueWatchingMobile = createRailView(CardContinueWatching)

export const RailContinueWatchingContainer = createRailContainer(useContinueWatching, RailContinueWatchingMobile)
