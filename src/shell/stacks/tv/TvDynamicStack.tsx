import { Group } from '../Stack'

/** The screens of the operator's pages. */
export const TvDynamicStack = () => <Group></Group>
