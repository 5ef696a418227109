import type { EnvironmentId } from '@integration'
import { appStore } from '@integration'
import { getAllEnvironmentsIds } from '@/environment/environment'
import { restartWithStorage } from '@/platform/restart/restartApp'
import { runState } from '@/stores/runState'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { DTChoices } from '../frame/DTChoices'
import { DTLabelSmall } from '../frame/DTLabel'
import { openDevtool } from '../openDevtool'
import { DTDraftTree } from './DTDraftTree'

/** Drops the stored session, caches and draft tree, which belong to the previous environment. */
export const switchEnvironment = (id: EnvironmentId) => restartWithStorage({ environmentId: id })

const getCategoryTreeId = () => appStore.rootStore?.categoryTree.id ?? 'NA'

const SwitchEnvironmentDevtools = () => (
  <>
    <DTLabelSmall>{`Current environment: ${runState.environmentId}`}</DTLabelSmall>
    <DTLabelSmall>{`Category tree ID: ${getCategoryTreeId()}`}</DTLabelSmall>
    <DTButtonList>
      <DTChoices choices={getAllEnvironmentsIds()} focusId="buttonEnv" onChoose={switchEnvironment} />
      <DTButton
        title="Set Draft Tree"
        focusId="buttonSetDraftTree"
        onPress={() => openDevtool({ title: 'Set Draft Tree', Component: DTDraftTree })}
      />
    </DTButtonList>
  </>
)

export {
  SwitchEnvironmentDevtools as SwitchEnvironmentDevtoolsMobile,
  SwitchEnvironmentDevtools as SwitchEnvironmentDevtoolsTV,
}
