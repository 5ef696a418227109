import { observable } from 'mobx'
import { CACHING_PREFIX, LS_ROOT_CATEGORY_ID } from '../cache/cacheKeys'
import { setCacheValue, vordalGetLocalCache } from '../cache/localCache'
import { featureEnabler } from '../flags/featureEnabler'
import { setSwitchEnvParamsToStorage } from './debugConfiguration'
import { envs, getStageEndpoint, stages } from './environments'

export interface DebugMenuItem {
  partnerId: number
  title: string
  envs: { name: string; url: string }[]
  /** Application name of the edition for this kind of device. */
  name: string
}

/** Lets testers switch edition and stage, and the root of the category tree. */
export class DebugMenuStore {
  static moduleName = 'DebugMenuStore'
  /** The tester's root category, 0 for none. Read from the cache at start. */
  static customRootID = 0
  static isForceDebug = false

  @observable accessor items: DebugMenuItem[]

  constructor(applicationName: string) {
    this.items = this.generateItems(applicationName.split('.').at(-1) ?? '')
  }

  static get isMutableRootCategoryId() {
    return DebugMenuStore.isForceDebug || featureEnabler.variation('debug_category_tree') === true
  }

  static get rootCategoryId() {
    return (DebugMenuStore.isMutableRootCategoryId && DebugMenuStore.customRootID) || undefined
  }

  /** Takes effect at the next start. */
  static setRootCategoryId(id: number) {
    setCacheValue(LS_ROOT_CATEGORY_ID, id)
  }

  generateItems(suffix: string): DebugMenuItem[] {
    return envs.map(({ id, name, title }) => ({
      partnerId: id,
      title,
      envs: stages.map(stage => ({ name: stage.name, url: getStageEndpoint(stage) })),
      name: name + suffix,
    }))
  }

  /** Takes effect at the next start. */
  async switchEnv(itemIndex: number, stageIndex: number) {
    const item = this.items[itemIndex]
    const stage = item?.envs[stageIndex]
    if (!item || !stage) return
    await setSwitchEnvParamsToStorage({
      applicationName: item.name,
      endpoint: stage.url,
      partnerId: item.partnerId,
    })
  }

  clearPersistCache() {
    return vordalGetLocalCache().removeAllBySubPrefix(CACHING_PREFIX)
  }
}
