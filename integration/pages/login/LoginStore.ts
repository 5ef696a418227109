import { action, observable, observableRef, runInAction } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { UiDesignElements } from '../../catalogue/categories/designElements'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { getLoginAssets, type NormalizedLoginAsset } from './getLoginAssets'

/** Cover image and buttons of the sign-in screens. Exported as `LoginPageStore`: the session store has this name too. */
export class LoginStore {
  static moduleName = 'LoginStore'

  readonly type = UIDAStructureTypeEnum.widget
  readonly subtype = UIDAPresentationTypeEnum.login
  readonly id: number
  /** The collection whose assets are the buttons. */
  readonly collectionId: number | undefined
  /** URL of the cover image in its original size; empty without one. */
  readonly image: string
  readonly uiDesignElements: UiDesignElements
  @observable accessor isReady = false
  @observableRef accessor items: NormalizedLoginAsset[] = []

  readonly #loads = new RequestOrder()

  constructor({ id, channels, images, uiDesignElements }: CategoryNode) {
    this.id = id
    this.collectionId = channels[0]
    this.image = images[0]?.url ? `${images[0].url}/height/0/width/0` : ''
    this.uiDesignElements = uiDesignElements
  }

  @action
  @errorHandling({ type: ErrorPriority.high })
  async init() {
    const isNewest = this.#loads.begin()
    const items = this.collectionId ? await firstValue(getLoginAssets(this.collectionId)) : []
    if (!isNewest()) return
    runInAction(() => {
      this.items = items ?? []
      this.isReady = true
    })
  }
}
