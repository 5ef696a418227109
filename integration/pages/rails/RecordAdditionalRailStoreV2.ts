import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'
import { PresentationAdditionalTypeEnum } from '../../foundation/constants/categoryTree'
import { addBookmarkToRecords } from '../../viewing/assembly/bookmarks'
import { getPendingRecordingAssets, getScheduledRecordingAssets } from '../../viewing/recordings/recordingAssets'
import { DEFAULT_PAGE_SIZE } from './paging'
import { RailStoreV2 } from './RailStoreV2'

/** The scheduled recordings of one series or, without a series id, all that is being or will be recorded. */
export class RecordAdditionalRailStoreV2 extends RailStoreV2 {
  override subtype: string = PresentationAdditionalTypeEnum.record_additional_rail
  seriesId = ''
  seriesTypeScheduledRecordingsRailTitle =
    this.parentCategoryTree?.railProperty.seriesTypeScheduledRecordingsRailTitle ?? ''

  async setupSeriesId(seriesId?: string) {
    if (seriesId && seriesId !== this.seriesId) {
      this.seriesId = seriesId
      this.resetStore()
    }
    await this.init()
  }

  getData(pageIndex: number) {
    const page = this.seriesId
      ? getScheduledRecordingAssets(pageIndex, DEFAULT_PAGE_SIZE, this.seriesId)
      : getPendingRecordingAssets(pageIndex, DEFAULT_PAGE_SIZE)
    return this.appendPage(page, records => records.map(record => creatorEntityStore(record)))
  }

  override async getAdditionData(items: Entity[]) {
    const programs = items.filter(item => item instanceof Program)
    if (programs.length > 0) await addBookmarkToRecords(programs)
  }
}
