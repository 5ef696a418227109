/*
 * Joins the rentals card list to CardRentals: the hook supplies cards and handlers through
 * useMobileRail, and the view made by createRailView draws them.
 */
import { CardRentals } from '../../../Card/mobile/CardRentals'
import { useStore } from '../../cardLists/rentals'
import { createRailContainer } from '../createRailContainer'
import { createRailView } from '../RailGeneric'
import { type MobileRailProps, useMobileRail } from '../useMobileRail'

export const useRailRentals = (props: MobileRailProps) => useMobileRail(props, useStore(props.railStore))

export const RailRentalsMobile = createRailView(CardRentals)

export const RailRentalsContainer = createRailContainer(useRailRentals, RailRentalsMobile)
