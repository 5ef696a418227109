import type { UiDesignElements } from '../../../integration'
import { laterStore } from '../../../integration'

export interface DesignedPage {
  uiDesignElements?: UiDesignElements
}

/** The pages of the category tree, as far as their looks are concerned. */
export interface DesignedRoot extends DesignedPage {
  children: (DesignedPage & { subtype?: string | undefined })[]
  login: DesignedPage
  zapper?: DesignedPage | undefined
  search?: DesignedPage | undefined
  assetDetailsPages: { getDefault(): DesignedPage | undefined }
  detailsStore: { seriesAdditionalRail?: DesignedPage | undefined }
}

/** Nothing until the tree has been built. */
export const getDesignedRoot = (): DesignedRoot | undefined =>
  (laterStore('appStore') as { rootStore?: DesignedRoot } | undefined)?.rootStore
