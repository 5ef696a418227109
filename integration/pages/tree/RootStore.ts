import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { EpgMiniStore } from '../../viewing/guide/EpgMiniStore'
import { EpgStore } from '../../viewing/guide/EpgStore'
import type { ZapperStore } from '../../viewing/zapper/ZapperStore'
import type { AssetDetailsPageStore } from '../details/AssetDetailsPageStore'
import type { DetailsStore } from '../details/DetailsStore'
import type { GridStore } from '../grid/GridStore'
import type { LoginStore } from '../login/LoginStore'
import type { SearchStore } from '../search/SearchStore'
import type { ApplicationsStore } from './ApplicationsStore'
import { BranchStore } from './BranchStore'
import type { ChildStore } from './buildChildren'
import { getAsideFolder } from './getAsideFolder'
import { getChildren } from './getChildren'
import { PageStore } from './PageStore'

export type GuidePage = EpgStore | EpgMiniStore
export type TopLevelPage = PageStore | GuidePage

const isGuidePage = (store: ChildStore): store is GuidePage =>
  store instanceof EpgStore || store instanceof EpgMiniStore

/** The root of the page tree. Its children are the pages and menus; the aside folder's stores are named fields. */
export class RootStore extends BranchStore {
  readonly zapper: ZapperStore | undefined
  readonly login: LoginStore
  readonly applications: ApplicationsStore | undefined
  readonly assetDetailsPages: AssetDetailsPageStore
  readonly grid: GridStore | undefined
  readonly search: SearchStore | undefined
  /** A node, not a store: recording rails are built on its first child. */
  readonly seriesRecordingPageTree: CategoryNode | undefined
  readonly detailsStore: DetailsStore
  /** The tags that recommendations are based on. */
  readonly recommendationFields: CategoryNode['recommendationFields']

  /** Throws when the tree has no aside folder or no login node. */
  constructor(node: CategoryNode) {
    super(node)
    const { customerType } = stores.userStore
    const aside = getAsideFolder(node, customerType)
    const { login, assetDetailsPages } = aside
    if (!login || !assetDetailsPages) {
      const cause = new Error(`The category tree ${node.id} has no aside folder with a node of the type "login".`)
      throw new Error('resource is undefined', { cause })
    }
    this.children = getChildren(node, customerType)
    this.zapper = aside.zapper
    this.recommendationFields = node.recommendationFields
    this.login = login
    this.applications = aside.applications
    this.assetDetailsPages = assetDetailsPages
    this.grid = aside.grid
    this.detailsStore = stores.detailsStore
    this.search = aside.search
    this.seriesRecordingPageTree = aside.seriesRecordingPageTree
  }

  /** In tree order, without the menus. */
  get pages(): TopLevelPage[] {
    return this.children.filter(store => store instanceof PageStore || isGuidePage(store))
  }

  /** The page that a menu item's `inAppLink` names. */
  getPage(referenceId: string): TopLevelPage | undefined {
    return this.pages.find(page => page.referenceId === referenceId)
  }

  /** The first page of rails: where the application starts. */
  get homePage() {
    return this.#firstPage(UIDAPresentationTypeEnum.container)
  }

  get settingsPage() {
    return this.#firstPage(UIDAPresentationTypeEnum.settings)
  }

  get recordingsPage() {
    return this.#firstPage(UIDAPresentationTypeEnum.npvr)
  }

  get guidePage(): GuidePage | undefined {
    return this.children.find(isGuidePage)
  }

  /** A sign-out builds a new tree. Until then, this one's loads would fail for want of the household's channels. */
  forgetHousehold() {
    this.dispose()
    this.detailsStore.forgetHousehold()
    this.search?.forgetHousehold()
  }

  override dispose() {
    super.dispose()
    for (const store of [this.zapper, this.applications, this.search, this.detailsStore]) store?.dispose()
  }

  #firstPage(subtype: UIDAPresentationTypeEnum) {
    return this.childrenOf(PageStore).find(page => page.subtype === subtype)
  }
}
