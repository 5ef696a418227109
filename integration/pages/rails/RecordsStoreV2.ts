import { from } from 'rxjs'
import { RevudaGroupingOption } from '../../../service-client/types/assets'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'
import { ProgramStateV2 } from '../../catalogue/entities/ProgramStateV2'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { addBookmarkToRecords } from '../../viewing/assembly/bookmarks'
import { addMosaicProgramsToPrograms } from '../../viewing/assembly/mosaicEvents'
import { DEFAULT_PAGE_SIZE } from './paging'
import { RailStoreV2 } from './RailStoreV2'
import { LOW_PRIORITY_LOAD } from './railFailures'

export const RECORDINGS_ONLY = "(and asset_type='recording')"

/** By the programme's times: the recording's status may have been listed while it was running. */
const isFinishedRecording = (entity: Entity) =>
  entity instanceof Program && entity.record && entity.programState === ProgramStateV2.PAST

/** The finished recordings. After a reset it loads enough pages to reach the recording that the viewer last opened. */
export class RecordsStoreV2 extends RailStoreV2 {
  override subtype: string = UIDAPresentationTypeEnum.npvr
  override groupBy = 'SeriesID'
  override _removeInvisible = false

  get lastIndex() {
    return stores.recordRepository.getLastIndexByRailId(this.id)
  }

  @errorHandling(LOW_PRIORITY_LOAD)
  override async init() {
    stores.recordRepository.saveCurrentRecordRailId(this.id)
    await this.initialize(() => this.loadDataPaginated(Math.max(1, Math.ceil((this.lastIndex ?? 0) / this.pageSize))))
  }

  async getData(pageIndex: number) {
    const { recordRepository } = stores
    const isGrouped = featureEnabler.variation('NEW_NPVR')
    const page = recordRepository.getSingleRecordsAssets({
      pageIndex,
      pageSize: DEFAULT_PAGE_SIZE,
      wSql: this.aggregatedWSQL,
      ...(isGrouped && { groupBy: this.groupBy, groupingOptions: RevudaGroupingOption.include }),
    })
    const data = await this.appendPage(from(page), assets =>
      this.toEntities(assets).filter(isFinishedRecording).slice(0, this.pageSize),
    )
    const ids = this.innerItems.map(({ id }) => id)
    if (data) recordRepository.saveRailItems(ids, this.id)
    return data
  }

  override async getAdditionData(items: Entity[]) {
    const programs = items.filter(item => item instanceof Program)
    if (programs.length === 0) return
    await addBookmarkToRecords(programs)
    await addMosaicProgramsToPrograms(programs)
  }

  override getRestoreDataWsql() {
    return RECORDINGS_ONLY
  }
}
