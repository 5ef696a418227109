/*
 * Turns the video settings of the DMS store into the choices of the video quality section. They
 * are read once, in the constructor, so later changes to the DMS data do not reach an existing
 * section. `init` loads nothing and just marks the section as ready.
 */
import { action } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { SubpageStore } from '../../catalogue/categories/SubpageStore'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { errorHandling } from '../../foundation/errors/errorHandling'

export interface BitrateLimit {
  title: string
  /** Megabits per second; 0 for no limit. */
  bitrate: number
}

/** The video quality section of the settings. */
export class VideoStore extends SubpageStore {
  static moduleName = 'VideoStore'

  override readonly subtype = UIDAPresentationTypeEnum.preferred_video_quality
  /** "Auto", then the qualities from best to worst. */
  readonly bitrateLimits: BitrateLimit[]
  /** Who limits the bitrate: the viewer or the operator. */
  readonly bitrateLimitationMode: DmsRecord['bitrateLimitationManagement']['bitrateLimitSetBy']
  readonly userCanToggleMode: boolean
  isReady = false

  constructor(node: CategoryNode, parent?: CategoryNode, children?: TreeStore[]) {
    super(node, parent, children)
    const { dms, videoQualitySettings } = stores.dmsStore
    // The DMS data has to be loaded before the section is built; without it the constructor throws
    // here.
    const { bitrateLimitSetBy, userAllowedTo } = assertPresence(dms).bitrateLimitationManagement
    // A quality is represented by the upper end of its range. For example, one setting titled "HD"
    // with a `top_range_bitrate` of 8 gives "Auto" with 0, followed by "HD" with 8.
    this.bitrateLimits = [
      { title: 'Auto', bitrate: 0 },
      ...videoQualitySettings.map(([title, quality]) => ({ title, bitrate: quality.top_range_bitrate })),
    ]
    this.bitrateLimitationMode = bitrateLimitSetBy
    this.userCanToggleMode = userAllowedTo
  }

  @action
  @errorHandling()
  async init() {
    this.isReady = true
  }
}
