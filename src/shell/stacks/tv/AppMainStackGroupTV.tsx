import { Group } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'
import { ModalGroupsTV } from './ModalGroupsTV'
import { TvDynamicStack } from './TvDynamicStack'

/** Every route after sign-in. */
export const AppMainStackGroupTV = () => (
  <Group>
    {TvDynamicStack()}
    {ModalGroupsTV()}
    {devtoolsRoutesTV}
  </Group>
)
