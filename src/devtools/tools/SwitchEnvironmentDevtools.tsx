import type { EnvironmentId } from '../../../integration'
import { appStore } from '../../../integration'
import { getAllEnvironmentsIds } from '../../environment/environment'
import { localStorage } from '../../platform/localStorage'
import { restartApp } from '../../platform/restart/restartApp'
import { store } from '../../stores/store'
import { DTButton } from '../frame/DTButton'
import { DTButtonList } from '../frame/DTButtonList'
import { DTChoices } from '../frame/DTChoices'
import { DTLabelSmall } from '../frame/DTLabel'
import { openDevtool } from '../openDevtool'
import { DTDraftTree } from './DTDraftTree'

/** Session, caches and draft tree belong to the environment before, and all lie in the one storage. */
const switchEnvironment = (id: EnvironmentId) => {
  localStorage.clear()
  localStorage.setItem('environmentId', id)
  restartApp()
}

const getCategoryTreeId = () => appStore.rootStore?.categoryTree.id ?? 'NA'

const SwitchEnvironmentDevtools = () => (
  <>
    <DTLabelSmall>{`Current environment: ${store.environmentId}`}</DTLabelSmall>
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
