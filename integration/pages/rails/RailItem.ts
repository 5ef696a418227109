import { RevudaAssetType } from '../../../service-client/types/assets'
import { CardPlaceholder } from '../../catalogue/entities/CardPlaceholder'
import type { Entity } from '../../catalogue/entities/Entity'
import { Program } from '../../catalogue/entities/Program'

export type RailItem = Entity | CardPlaceholder

export const isEntity = (item: RailItem): item is Entity => !(item instanceof CardPlaceholder)

export const toPlaceholder = (entity: Entity) =>
  new CardPlaceholder({
    assetType: entity instanceof Program ? RevudaAssetType.epg : RevudaAssetType.media,
    assetId: entity.id,
    isRecordProgram: entity instanceof Program && entity.isProgramRecord,
  })
