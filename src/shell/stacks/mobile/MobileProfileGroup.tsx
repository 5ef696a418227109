import { transparentModalScreenOptions } from '../../../navigation/screenOptions'
import { Group } from '../Stack'

/** The settings and their sections. */
export const MobileProfileGroup = () => <Group screenOptions={transparentModalScreenOptions}></Group>
