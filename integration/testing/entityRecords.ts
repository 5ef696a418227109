/*
 * Builds plain asset records for tests. A shared base supplies the common fields, each builder
 * adds those of its kind, and the caller's `fields` are spread last, so they win.
 */
import type { AssetFields } from '../catalogue/assets/assetFields'
import type { NormalizedEpisode } from '../catalogue/assets/assetToEpisode'
import type { NormalizedLinear } from '../catalogue/assets/assetToLinear'
import type { NormalizedProgram } from '../catalogue/assets/assetToProgram'
import { getNotFoundProgramType } from '../viewing/liveTv/notFoundProgram'

/** Plain records with the scripted service's type numbers. */
const assetRecord = (id: number, type: number): AssetFields => ({
  id,
  type,
  title: `Asset ${id}`,
  metas: {},
  tags: {},
  images: {},
  adult: false,
  parentalRating: 0,
})

/** A film, unless another `type` is given. */
export const vodRecord = (fields: Partial<NormalizedEpisode> = {}): NormalizedEpisode => ({
  ...assetRecord(1, 601),
  mediaFileId: 10,
  mediaFiles: [],
  isGroupedSeries: false,
  ...fields,
})

/**
 * `catchUpBuffer` is NaN by default, which is unequal to itself, so a comparison with `===` never
 * finds it.
 */
export const linearRecord = (fields: Partial<NormalizedLinear> = {}): NormalizedLinear => ({
  ...assetRecord(2, 600),
  catchUpBuffer: Number.NaN,
  channelNumber: 1,
  mediaFileId: 20,
  mediaFiles: [],
  mediaFilesTypes: [],
  representPackage: false,
  ...fields,
})

/**
 * The spread order counts: the asset record replaces the placeholder's id, type and title, then
 * both flags turn false. `programRecord({ id: 50 })` has id 50.
 */
export const programRecord = (fields: Partial<NormalizedProgram> = {}): NormalizedProgram => ({
  ...getNotFoundProgramType(2, 0, 0),
  ...assetRecord(3, 0),
  notFound: false,
  isNotFound: false,
  ...fields,
})
