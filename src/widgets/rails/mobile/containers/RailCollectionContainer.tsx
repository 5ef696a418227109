/*
 * Builds the mobile collection rail: the hook feeds the cards of the rail's store to
 * useMobileRail, and createRailContainer joins that hook to a view of CardCollection.
 */
import { CardCollection } from '../../../Card/mobile/CardCollection'
import { useStore } from '../../cardLists/collection'
import { createRailContainer } from '../createRailContainer'
import { createRailView } from '../RailGeneric'
import { type MobileRailProps, useMobileRail } from '../useMobileRail'

export const useCollectionRail = (props: MobileRailProps) => useMobileRail(props, useStore(props.railStore))

export const RailCollectionMobile = createRailView(CardCollection)

export const RailCollectionContainer = createRailContainer(useCollectionRail, RailCollectionMobile)
