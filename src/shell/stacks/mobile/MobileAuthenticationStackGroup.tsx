import { Group } from '../Stack'
import { devtoolsRoutesMobile } from './devtoolsRoutesMobile'

/** The welcome screen comes first. */
export const MobileAuthenticationStackGroup = () => <Group>{devtoolsRoutesMobile}</Group>
