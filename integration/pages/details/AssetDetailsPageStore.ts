import { action } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { UiDesignElements } from '../../catalogue/categories/designElements'
import { AssetStructEnum } from '../../foundation/constants/assets'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { getRatioByType } from '../../foundation/images/imageTypes'
import { getWidthByHeight } from '../../foundation/images/sizes'

/** The template of the details page for one kind of asset. */
export interface AssetDetailsPage {
  /** The operator's media type id; -1 before `init` and for kinds that have none. */
  assetTypeId: number
  /** One of `AssetStructEnum`. */
  assetType: string
  properties: CategoryNode['assetDetailsPageProperty']
  uiDesignElements: UiDesignElements
  /** The node that the page's rails are built on. */
  tree: CategoryNode
}

const NO_TYPE_ID = -1

const toPage = (node: CategoryNode, root: CategoryNode): AssetDetailsPage => {
  const properties = node.assetDetailsPageProperty
  const getRatioOfType = () => getRatioByType(properties.assetPresentationImageType)
  return {
    assetTypeId: NO_TYPE_ID,
    assetType: properties.struct || AssetStructEnum.default,
    properties: {
      ...properties,
      externalPortalUrl: root.assetDetailsPageProperty.externalPortalUrl,
      // Read at each use, as the image types may come late.
      get presentationRatio() {
        return getRatioOfType() ?? properties.presentationRatio
      },
      get imageWidth() {
        return getWidthByHeight(properties.imageHeight, getRatioOfType())
      },
    },
    uiDesignElements: node.uiDesignElements,
    tree: node,
  }
}

/** The templates of the details page. A kind without its own template gets the default one. */
export class AssetDetailsPageStore {
  static moduleName = 'AssetDetailsPageStore'

  readonly list: AssetDetailsPage[]

  constructor(nodes: readonly CategoryNode[], root: CategoryNode) {
    this.list = nodes.map(node => toPage(node, root))
  }

  @action
  @errorHandling()
  async init({ mediaTypes }: Pick<DmsRecord, 'mediaTypes'>) {
    const typeIds = new Map(Object.entries(mediaTypes))
    for (const page of this.list) {
      const typeId = Number(typeIds.get(page.assetType))
      page.assetTypeId = Number.isNaN(typeId) ? NO_TYPE_ID : typeId
    }
  }

  getDefault() {
    return this.#find(AssetStructEnum.default)
  }

  getByType(assetType?: string) {
    return this.#find(assetType) ?? this.getDefault()
  }

  getById(assetTypeId: number) {
    return this.list.find(page => page.assetTypeId === assetTypeId) ?? this.getDefault()
  }

  #find(assetType?: string) {
    return this.list.find(page => page.assetType.toLowerCase() === assetType?.toLowerCase())
  }
}
