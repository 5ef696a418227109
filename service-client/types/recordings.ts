/*
 * Models single recordings and series recordings, with their filters and list responses. The two
 * families are separate: a series recording doesn't extend a recording, though both use the same
 * recording type enum. Within each family, the cloud filters extend the more general ones and add
 * adapter data.
 */
import { a, e, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse, RevudaRelatedObjectFilter } from './common'

export enum RevudaRecordingStatus {
  canceled = 'CANCELED',
  deleted = 'DELETED',
  failed = 'FAILED',
  recorded = 'RECORDED',
  recording = 'RECORDING',
  scheduled = 'SCHEDULED',
}
/**
 * Casing is mixed: 'OriginalBroadcast' stands beside upper-case values, so don't normalise case
 * before comparing.
 */
export enum RevudaRecordingType {
  originalbroadcast = 'OriginalBroadcast',
  season = 'SEASON',
  series = 'SERIES',
  single = 'SINGLE',
}
export class RevudaRecording extends type(RevudaObjectBase, {
  id: ro(n),
  type: e('RevudaRecordingType'),
  status: e('RevudaRecordingStatus'),
  assetId: n,
  createDate: ro(n),
  viewableUntilDate: n,
}) {}
export class RevudaRecordingFilter extends type(RevudaFilter, { statusIn: s, externalRecordingIdIn: s, wSql: s }) {}
export class RevudaRecordingListResponse extends type(RevudaListResponse, { objects: a('RevudaRecording') }) {}

export class RevudaExternalRecordingFilter extends type(RevudaRecordingFilter, { metaData: m('RevudaStringValue') }) {}
/**
 * Third step of a chain: status, external id and `wSql` criteria come from the recording filter,
 * `metaData` from the external one, and `adapterData` is added here.
 */
export class RevudaCloudRecordingFilter extends type(RevudaExternalRecordingFilter, {
  adapterData: m('RevudaStringValue'),
}) {}

/**
 * Descends from the related object filter, not from the recording filters, so it fits the `filter`
 * slot of a response profile.
 */
export class RevudaExternalRecordingResponseProfileFilter extends type(RevudaRelatedObjectFilter, {}) {}

/**
 * Refers to its programme, channel and series by id. `excludedSeasons` holds value objects rather
 * than bare numbers.
 */
export class RevudaSeriesRecording extends type(RevudaObjectBase, {
  id: ro(n),
  epgId: n,
  channelId: n,
  seriesId: s,
  seasonNumber: n,
  type: e('RevudaRecordingType'),
  createDate: ro(n),
  updateDate: ro(n),
  excludedSeasons: a('RevudaIntegerValue'),
  seriesRecordingOption: s,
}) {}
export class RevudaSeriesRecordingFilter extends type(RevudaFilter, {}) {}
/**
 * Adds adapter data only; `metaData` isn't available as it is on `RevudaCloudRecordingFilter`.
 */
export class RevudaCloudSeriesRecordingFilter extends type(RevudaSeriesRecordingFilter, {
  adapterData: m('RevudaStringValue'),
}) {}
export class RevudaSeriesRecordingListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSeriesRecording'),
}) {}

register({
  RevudaRecording,
  RevudaRecordingFilter,
  RevudaRecordingListResponse,
  RevudaExternalRecordingFilter,
  RevudaCloudRecordingFilter,
  RevudaExternalRecordingResponseProfileFilter,
  RevudaSeriesRecording,
  RevudaSeriesRecordingFilter,
  RevudaCloudSeriesRecordingFilter,
  RevudaSeriesRecordingListResponse,
})
