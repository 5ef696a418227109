import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { UIDAPresentationTypeEnum as Subtype, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { ZapperStore } from '../../viewing/zapper/ZapperStore'
import { AssetDetailsPageStore } from '../details/AssetDetailsPageStore'
import { GridStore } from '../grid/GridStore'
import { LoginStore } from '../login/LoginStore'
import { completeSearchNode } from '../search/completeSearchNode'
import { SearchStore } from '../search/SearchStore'
import { ApplicationsStore } from './ApplicationsStore'
import { getChildren } from './getChildren'

export interface AsideFolder {
  seriesRecordingPageTree?: CategoryNode
  zapper?: ZapperStore
  login?: LoginStore
  applications?: ApplicationsStore
  assetDetailsPages?: AssetDetailsPageStore
  grid?: GridStore
  search?: SearchStore
  topShelf?: CategoryNode
}

/** The stores of the nodes that belong to no page. They are never hidden by customer type. */
export const getAsideFolder = (root: CategoryNode, customerType: string): AsideFolder => {
  const aside = root.children.find(({ type }) => type === UIDAStructureTypeEnum.aside)
  if (!aside) return {}
  const nodesOf = (subtype: Subtype) => aside.children.filter(node => node.subtype === subtype)
  const [zapper] = nodesOf(Subtype.zapper)
  const [login] = nodesOf(Subtype.login)
  const [applications] = nodesOf(Subtype.applications)
  const [search] = nodesOf(Subtype.search)
  return {
    seriesRecordingPageTree: nodesOf(Subtype.series_recordings)[0],
    zapper: zapper && new ZapperStore(zapper),
    login: login && new LoginStore(login),
    applications: applications && new ApplicationsStore(applications, root, getChildren(applications, customerType)),
    assetDetailsPages: new AssetDetailsPageStore(nodesOf(Subtype.asset_details_page), root),
    grid: new GridStore(nodesOf(Subtype.grid)),
    search: search && new SearchStore(completeSearchNode(search, root)),
    topShelf: nodesOf(Subtype.top_shelf)[0],
  }
}
