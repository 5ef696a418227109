import { observableRef } from 'mobx'
import type { DmsRecord } from './toDmsRecord'

/** Holds the operator's configuration for the other stores. The application store writes it at every boot. */
export class DmsStore {
  static moduleName = 'DmsStore'

  @observableRef accessor dms: DmsRecord | undefined

  /** The video qualities by name, the best first. */
  get sortedVideoQualitySettings() {
    return Object.entries(this.dms?.bitrateLimitationManagement.localVqSettings ?? {}).sort(
      ([, a], [, b]) => b.top_range_bitrate - a.top_range_bitrate,
    )
  }

  /** Megabits per second. */
  get highestBitrate() {
    return this.sortedVideoQualitySettings[0]?.[1].top_range_bitrate
  }

  /** The qualities that the viewer can choose. The best one isn't among them: "Auto" stands for it. */
  get videoQualitySettings() {
    return this.sortedVideoQualitySettings.slice(1)
  }
}
