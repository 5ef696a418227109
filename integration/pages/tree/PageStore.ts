import { action, observable, observableRef, runInAction } from 'mobx'
import { getFormatedMacAddress } from '../../account/session/getFormatedMacAddress'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { CategoryStore } from '../../catalogue/categories/CategoryStore'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { type Stores, stores } from '../../container'
import {
  PREDEFIENED_REFERENCES,
  UIDAPresentationTypeEnum as Subtype,
  UIDAStructureTypeEnum,
} from '../../foundation/constants/categoryTree'
import { MigrateOperation, sendMigrationEvent } from '../../foundation/migration/sendMigrationEvent'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { FooterStore } from '../menu/FooterStore'
import { MenuStore } from '../menu/MenuStore'
import { RailStoreV2 } from '../rails/RailStoreV2'
import { RecordAdditionalRailStoreV2 } from '../rails/RecordAdditionalRailStoreV2'
import { TotalRecordsRailStore } from '../rails/TotalRecordsRailStore'
import { BranchStore } from './BranchStore'
import { buildChildren, type ChildStore } from './buildChildren'

/** Tells the migration service, once, that a migrated box has reached the home page. */
const reportHomePageReached = () => {
  const { appParamsStore, dmsStore, loginStore } = stores
  void sendMigrationEvent(MigrateOperation.HOMEPAGE, {
    isSTBMigrationOperation: dmsStore.dms?.isSTBMigrationOperation,
    stbMigrationUrl: dmsStore.dms?.stbMigrationUrl,
    mac: getFormatedMacAddress(appParamsStore.params.silentLoginParams?.macLan),
    firstSTBApplySettings: loginStore.firstSTBAppliedSettings,
  })
  loginStore.firstSTBAppliedSettings = false
}

/** A page of rails, the settings page or the recordings page. */
export class PageStore extends BranchStore {
  override readonly type = UIDAStructureTypeEnum.page
  readonly link: string
  /** The page shows the inline live player. */
  @observable accessor presentPlayer: boolean | undefined
  /** Only the recordings page has to wait for `init`. */
  @observable accessor isReady = this.subtype !== Subtype.npvr
  /** Recordings page only. Both rails are replaced by each `init`, and not loaded by it. */
  @observableRef accessor scheduledRecordingSingleRail: RecordAdditionalRailStoreV2 | undefined
  @observableRef accessor totalRecordsRail: TotalRecordsRailStore | undefined

  readonly #visits = new LatestCall()

  constructor(node: CategoryNode, parent?: CategoryNode, children: ChildStore[] = []) {
    super(node, parent)
    this.children = [...children]
    if (parent && (this.subtype === Subtype.container || this.subtype === Subtype.applications)) {
      this.setupRootMenu(parent, Subtype.menu)
      this.setupRootMenu(parent, Subtype.footer)
    }
    this.link = `/page/${this.referenceId}`
    this.parentalPinProtected = node.parentalPinProtected
    this.presentPlayer = node.presentPlayer
  }

  get appStore(): Stores['appStore'] {
    return stores.appStore
  }

  get isHomepage() {
    return this.referenceId === PREDEFIENED_REFERENCES.home
  }

  /** The rails among `internalWidgets`, in tree order. */
  get rails() {
    return this.childrenOf(RailStoreV2)
  }

  /** The sections of the settings page, in tree order. */
  get subpages() {
    return this.childrenOf(SubpageStore)
  }

  /** Call each time the page comes into view. */
  async init(): Promise<void> {
    const isLatest = this.#visits.begin()
    stores.parentalPinStore.setLastPageLink(this.isHomepage ? '' : this.referenceId)
    if (this.subtype === Subtype.npvr) {
      await this.appStore.reInitRecordings()
      if (!isLatest()) return
      this.replaceRecordingRails()
    }
    if (this.isHomepage) {
      await this.appStore.refreshData()
      reportHomePageReached()
    }
    runInAction(() => {
      this.isReady = true
    })
  }

  async initRecordsPage(): Promise<void> {
    await this.init()
    await this.totalRecordsRail?.init()
  }

  /** Gives the page its own copy of the parent's menu (first child) or footer (last child), unless it has one. */
  setupRootMenu(parent: CategoryNode, subtype: `${Subtype.menu | Subtype.footer}` = Subtype.menu) {
    const isWanted = (entry: { type?: string; subtype?: string }) =>
      entry.type === UIDAStructureTypeEnum.menu && entry.subtype === subtype
    const node = parent.children.find(isWanted)
    if (!node || this.children.some(isWanted)) return
    const children = buildChildren(node, stores.userStore.customerType, PageStore)
    if (subtype === Subtype.menu) this.children.unshift(new MenuStore(node, parent, children))
    else this.children.push(new FooterStore(node, parent, children))
  }

  @action resetStore() {
    this.#visits.dropPending()
    this.isReady = this.subtype !== Subtype.npvr
  }

  override dispose() {
    this.#visits.dropPending()
    this.disposeRecordingRails()
    super.dispose()
  }

  @action private replaceRecordingRails() {
    this.disposeRecordingRails()
    const tree = this.appStore.rootStore?.seriesRecordingPageTree
    const scheduledNode = tree?.children[0]
    if (scheduledNode) this.scheduledRecordingSingleRail = new RecordAdditionalRailStoreV2(scheduledNode, tree)
    else console.warn('Rail is not configured in OPC!!')

    // Without a child there is no rail, and the page is empty.
    const [first] = this.children
    if (!(first instanceof CategoryStore)) return
    this.totalRecordsRail = new TotalRecordsRailStore(
      first.categoryTree,
      this.categoryTree,
      [],
      this.scheduledRecordingSingleRail,
    )
  }

  private disposeRecordingRails() {
    this.totalRecordsRail?.dispose()
    this.scheduledRecordingSingleRail?.dispose()
  }
}
