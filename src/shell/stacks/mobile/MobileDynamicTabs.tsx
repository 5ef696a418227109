import { Group } from '../Stack'

/** The screens of the operator's pages. */
export const MobileDynamicTabs = () => <Group></Group>
