/*
 * Joins the series catch-up card list to its card: the store's cards go through useMobileRail, and
 * createRailContainer ties that hook to the view.
 */
import { CardSeriesCatchup } from '../../../Card/mobile/CardSeriesCatchup'
import { useStore } from '../../cardLists/seriesCatchup'
import { createRailContainer } from '../createRailContainer'
import { createRailView } from '../RailGeneric'
import { type MobileRailProps, useMobileRail } from '../useMobileRail'

export const useSeriesCatchup = (props: MobileRailProps) => useMobileRail(props, useStore(props.railStore))

export const RailSeriesCatchup = createRailView(CardSeriesCatchup)

export const RailSeriesCatchupContainer = createRailContainer(useSeriesCatchup, RailSeriesCatchup)
