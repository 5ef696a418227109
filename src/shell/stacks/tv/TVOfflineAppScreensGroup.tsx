import { Group } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'

/** The offline screen comes first. */
export const TVOfflineAppScreensGroup = () => <Group>{devtoolsRoutesTV}</Group>
