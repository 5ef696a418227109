import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { LauncherRailStore } from './LauncherRailStore'

/** What the launcher's own channel search finds for the node's phrases. */
export class ChannelApiRailStoreV2 extends LauncherRailStore {
  /** Layout units. */
  static heightRailCard = 159
  static widthRailCard = 272

  override subtype: string = UIDAPresentationTypeEnum.channel_api
  channelApiSearchMeta = this.categoryTree.channelApiSearchMeta

  override get itemDefaultWidth() {
    return ChannelApiRailStoreV2.widthRailCard * this.sizeIndex
  }

  override async init() {
    // The height isn't observable, so it must be set before the rail becomes ready and renders.
    this.railHeight = ChannelApiRailStoreV2.heightRailCard * this.sizeIndex
    await super.init()
  }
}
