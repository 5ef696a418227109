import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'

/** Leaves the route's parameters and the pending asset alone: the screen answers a change of either with a new load. */
export const closePlayerOverlays = (): void => navigationServices.returnTo(Screens.PlayerScreen)
