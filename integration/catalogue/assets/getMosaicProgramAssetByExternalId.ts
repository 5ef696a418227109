import { quote } from '../../foundation/wsql/quote'
import { findFirstAsset } from './findFirstAsset'

/** The programme that shows a whole mosaic event. */
export const getMosaicProgramAssetByExternalId = (externalId: string) =>
  findFirstAsset(`(and IsMosaicEvent='1' MosaicInfo='mosaic' externalId='${quote(externalId)}')`)
