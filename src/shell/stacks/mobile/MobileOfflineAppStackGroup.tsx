import { Group } from '../Stack'
import { devtoolsRoutesMobile } from './devtoolsRoutesMobile'

/** The offline screen comes first. */
export const MobileOfflineAppStackGroup = () => <Group>{devtoolsRoutesMobile}</Group>
