import { action, observableRef } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { UiDesignElements } from '../../catalogue/categories/designElements'
import type { Entity } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { LinkAsAsset } from '../../catalogue/entities/LinkAsAsset'
import { Logo } from '../../catalogue/entities/Logo'
import { Person } from '../../catalogue/entities/Person'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { getTypesByRatio } from '../../foundation/images/imageTypes'

const withRules = (asset?: Entity) =>
  asset instanceof LinkAsAsset || asset instanceof Person || asset instanceof Logo ? undefined : asset

/** The asset of the focused card, for a television's top shelf. */
export class TopShelfStore {
  static moduleName = 'TopShelfStore'

  readonly imageType?: number | string
  readonly uiDesignElements?: UiDesignElements
  @observableRef accessor currentAsset: Entity | undefined

  constructor(root: CategoryNode) {
    const aside = root.children.find(({ type }) => type === UIDAStructureTypeEnum.aside)
    const widget = aside?.children.find(({ subtype }) => subtype === UIDAPresentationTypeEnum.top_shelf)
    this.imageType = widget?.railImageProperty.assetPresentationImageType
    this.uiDesignElements = widget?.uiDesignElements
  }

  get isAdult() {
    const asset = withRules(this.currentAsset)
    return Boolean(asset instanceof Linear ? asset.data.adult : asset?.isAdult)
  }

  get isGeoBlocked() {
    return Boolean(withRules(this.currentAsset)?.isGeoBlocked)
  }

  @action async setAsset(asset?: Entity) {
    if (!asset) return
    this.currentAsset = asset
    await withRules(asset)?.setupRules()
  }

  /** The image of the widget's type; failing that, any in 16:9, to be shown blurred. */
  itemImage() {
    const images = this.currentAsset?.data.images
    if (!images || !this.imageType) return undefined
    const own = images[this.imageType]
    const image = own ?? getTypesByRatio('16x9').flatMap(({ id }) => images[id] ?? [])[0]
    return image && { imageUrl: image.url, isBlurred: !own }
  }

  @action resetStore() {
    this.currentAsset = undefined
  }
}
